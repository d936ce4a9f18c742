/*
 * Checks when hostile bots raid a player and what the player is told about it. InitializeAsync
 * makes the player a valid target, and the tests then take away one condition at a time or order a
 * raid directly with the developer command march/attack_me. Raids counts marches by moving the
 * clock in small steps, while HearWarning reads the pushes that announce or withdraw a warning.
 * Raids that bots start by themselves follow a change of the player's data, which is why Play
 * comes before the count.
 */
using Tarvenor.Server.Core;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Tests.Services.Battles;

public sealed class RaidTests : CityTest
{
    const int ME = 2, HOUR = 3600;

    protected override ServerOptions Configure(ServerOptions options) => options with { HostileBots = true };

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        // Both steps are needed: a palace of level 5 or a running shield spares the player, as the
        // test of spared players shows.
        await SetLevel(Shr.BuildingType.BuildingType_PALACE, 6);
        await Change(_ => Server.Get<CityBook>().Shield(ME, 0));
    }

    [Fact]
    public async Task Bots_attack_players_who_are_online_and_then_leave_them_in_peace()
    {
        Assert.Equal(1, await Raids(hours: 8));
        await Play();
        // Raids starts with an empty set, so this is a further raid called forth by Play. Eight
        // hours without activity bring no second one.
        Assert.Equal(1, await Raids(hours: 8));
    }

    [Theory]
    [InlineData("a low palace")]
    [InlineData("a shield")]
    [InlineData("offline")]
    public async Task Some_players_are_spared(string why)
    {
        if (why == "a low palace") await SetLevel(Shr.BuildingType.BuildingType_PALACE, 5);
        // 100 hours outlast the 24 that are watched, so the shield cannot run out during the
        // count.
        if (why == "a shield") await Change(_ => Server.Get<CityBook>().Shield(ME, 100 * HOUR));
        // The restart cuts the connection and nobody enters again, so the player counts as offline
        // while the data still changes in Play.
        if (why == "offline") await Restart();
        await Play();
        Assert.Equal(0, await Raids(hours: 24));
    }

    [Fact]
    public async Task Strong_players_are_attacked_by_strong_neighbours()
    {
        await SetLevel(Shr.BuildingType.BuildingType_PALACE, 15);
        await Server.Developer.Run(ME, "march/attack_me", ("seconds", 100));
        int level = await Server.Run(world => Server.Get<BotRoster>().Find(world.Table<MarchRow>().All.Single().Owner)!.PalaceLevel);
        // The attacker's palace is compared with the player's level 15: a bot between 12 and 20 is
        // a fitting opponent.
        Assert.InRange(level, 12, 20);
    }

    [Fact]
    public async Task A_raid_turns_back_if_the_player_has_gone()
    {
        await Server.Developer.Run(ME, "march/attack_me", ("seconds", 100));
        await Restart();
        // One second past the arrival, so the raid has already found the player offline and turned
        // back.
        Clock.Advance(101);
        Assert.Equal(MarchStage.Returning, await Server.Run(world => world.Table<MarchRow>().All.Single().Stage));
        await Player.Enter();
        Assert.Equal(0, (await State()).reportCount!.count);
    }

    /// <summary>The watchtower's level, and whether the player learns the army's size, its owner and its troops.</summary>
    [Theory]
    [InlineData(1, false, false, false)]
    [InlineData(4, true, false, false)]
    [InlineData(8, true, true, false)]
    [InlineData(12, true, true, true)]
    public async Task The_watchtower_tells_who_is_coming(int level, bool size, bool owner, bool troops)
    {
        await SetLevel(Shr.BuildingType.BuildingType_WATCH_TOWER, level);
        await Server.Developer.Run(ME, "march/attack_me", ("seconds", 100));
        var warning = await HearWarning(isOver: false);
        // The arrival is exactly START + 100, which holds only while the clock has not been moved
        // before the raid.
        Assert.Equal((Shr.MarchType.MarchType_PLUNDER, (long)START + 100, true), (warning.marchType, warning.arrivalAt, warning.directlyTargeted));
        // What the watchtower hides is left at zero or empty. A hidden owner shows as an id below
        // FIRST_ID, where the bots' ids begin.
        Assert.Equal((size, owner, troops), (warning.totalAmount > 0, warning.playerInfo!.id >= BotRoster.FIRST_ID, warning.troops.Count > 0));
        // showTroops goes with the size and not with the list of troops: at level 4 it is true
        // while the list is still empty.
        Assert.Equal((size, owner), (warning.metadata!.showTroops, warning.metadata.showOriginPlayer));
        Assert.Equal(warning.ToBytes(), Assert.Single((await State()).incomingReports).ToBytes());

        Clock.Advance(100);
        // The warning is withdrawn with the same content as it was announced, so the bytes must
        // match.
        Assert.Equal(warning.ToBytes(), (await HearWarning(isOver: true)).ToBytes());
        Assert.Empty((await State()).incomingReports);
        Assert.NotEqual(0, (await State()).reportCount!.countUnread);
    }

    [Fact]
    public async Task A_watchtower_that_grows_meanwhile_tells_more()
    {
        await Server.Developer.Run(ME, "march/attack_me", ("seconds", 100));
        Assert.Equal(0, (await HearWarning(isOver: false)).totalAmount);
        // A higher watchtower makes the server send the warning for the same march again, now with
        // the size.
        await SetLevel(Shr.BuildingType.BuildingType_WATCH_TOWER, 4);
        Assert.NotEqual(0, (await HearWarning(isOver: false)).totalAmount);
    }

    /// <summary>
    /// Waits for a warning that is announced, or withdrawn if isOver is true. Other pushes are
    /// dropped, including the rest of the batch in which the warning was found, so they can't be
    /// examined afterwards.
    /// </summary>
    async Task<Shr.IncomingReport> HearWarning(bool isOver)
    {
        while (true)
            foreach (var push in await Player.HearPush())
                if (push.Message is Shr.IncomingReport warning && push.IsDelete == isOver) return warning;
    }

    /// <summary>Changes the player's data, which triggers the follow-ups like any request.</summary>
    Task Play() => SetAmount("GOLD", 100);

    /// <summary>Returns the number of bots' marches in this time.</summary>
    async Task<int> Raids(int hours)
    {
        var seen = new HashSet<long>();
        // 12 steps of 300 seconds make an hour, so 8 hours take 96 looks at the table. A march
        // seen several times counts once by its id, but one that begins and ends between two looks
        // is missed.
        for (int i = 0; i < hours * 12; i++)
        {
            Clock.Advance(300);
            seen.UnionWith(await Server.Run(world => world.Table<MarchRow>().All.Select(march => march.Id).ToArray()));
        }
        return seen.Count;
    }
}
