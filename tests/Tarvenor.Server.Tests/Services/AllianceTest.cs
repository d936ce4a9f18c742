using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Base class for server tests with two players, who can join the same alliance.</summary>
public abstract class AllianceTest : CityTest
{
    protected const int ME = 2, FRIEND_ID = 3;

    protected PlainPlayer Friend { get; private set; } = null!;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        Friend = new(Server.Url, "device-2");
        await Friend.Enter();
    }

    public override async ValueTask DisposeAsync()
    {
        Friend.Dispose();
        await base.DisposeAsync();
        GC.SuppressFinalize(this);
    }

    /// <summary>Returns the alliance's id.</summary>
    protected async Task<int> Found(string name = "River-Kings", string tag = "RIV") =>
        (await Player.Ask<Shr.AllianceInfo>("alliance/management/create", new Req.Alliance { name = name, tag = tag, providedAnkhsCost = 200 })).id;

    /// <summary>Returns the id of an alliance of two players, which bots can't join.</summary>
    protected async Task<int> FoundWithFriend()
    {
        int id = await Found();
        await Friend.Ask<Shr.AllianceInfo>("alliance/membership/join", new Req.Alliance { id = id });
        await SetJoinMode(Shr.AllianceJoinMode.AllianceJoinMode_LOCKED);
        return id;
    }

    protected Task SetJoinMode(Shr.AllianceJoinMode mode) => Player.Ask("alliance/management/joinmode", new Req.JoinMode { joinMode = mode });

    protected Task SetRank(long person, int alliance, Shr.AllianceRank rank) =>
        Change(world => world.Table<MemberRow>().Add(person, "", new() { AllianceId = alliance, Rank = rank }));

    protected static async Task<int> CodeOf(PlainPlayer player, string address, WireMessage? request = null) =>
        await player.Ask(address, request) is Resp.GameError error ? error.errorCode : 0;

    /// <summary>Returns all pushes up to the first one with a matching message.</summary>
    protected static async Task<IReadOnlyList<PlainPlayer.Push>> HearUntil<T>(PlainPlayer player, Func<T, bool>? isMeant = null) where T : WireMessage
    {
        while (true)
        {
            var push = await player.HearPush();
            if (push.Any(part => part.Message is T message && isMeant?.Invoke(message) != false)) return push;
        }
    }
}
