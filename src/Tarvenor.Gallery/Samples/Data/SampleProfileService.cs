/*
 * Answers profile requests by putting a profile into PlayerProfileModel, where callers find it;
 * the answer itself is empty. Both players are given the same deeds. PlayerInfo must be set before
 * Get is called.
 */
using Tarvenor.Frame.Services;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Players;
using Tarvenor.Proto;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Knows the sample player and one neighbour, who has done the same.</summary>
sealed class SampleProfileService : FakeService, IPlayerProfileService, ISampleData
{
    public const int NEIGHBOUR = 204;

    static readonly (string Stat, double Value)[] s_deeds =
    [
        ("BATTLES_WON", 41), ("BATTLES_LOST", 12), ("ATTACKS_WON", 24), ("DEFENSES_WON", 17), ("TROOPS_KILLED", 18_420), ("TROOPS_LOST", 9_310),
        ("CITIES_DEFEATED", 1), ("MONSTERS_KILLED", 212), ("ALLIANCE_HELP_GIVEN", 640), ("RESOURCES_TRADED", 25_000),
    ];

    [Inject] public PlayerProfileModel Model { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }

    public override string ServiceName => PlayerProfileService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => null;

    public void BindDoubles(Binder binder) => binder.Substitute<IPlayerProfileService, SampleProfileService>();
    public void Fill(Binder binder, long now) { }

    /// <summary>
    /// Each id other than the player's own gives the neighbour, whose profile carries the id
    /// NEIGHBOUR and not the one asked for. The player's data is copied by way of bytes, so the
    /// profile does not share an object with PlayerModel.
    /// </summary>
    public Promise Get(int id)
    {
        var player = id == PlayerModel.PlayerInfo!.id ? WireMessage.Read<Shr.PlayerInfo>(PlayerModel.PlayerInfo.ToBytes()) : Neighbour();
        Model.AddProfile(new()
        {
            playerInfo = player,
            allianceRank = player.allianceRank,
            stats = [.. s_deeds.Select(deed => new Shr.PlayerStat { type = deed.Stat, value = deed.Value })],
        });
        return AnswerEmpty();
    }

    /// <summary>
    /// The nickname is not looked at: each one leads to the neighbour, even the player's own.
    /// </summary>
    public Promise GetByNickName(string nickname) => Get(NEIGHBOUR);

    static Shr.PlayerInfo Neighbour() => new()
    {
        id = NEIGHBOUR,
        name = "Senenmut",
        avatar = 5,
        power = 1_204_500,
        palaceLevel = 17,
        vipLevel = 3,
        alliance = new() { id = 4, name = "Heron Court", tag = "HERN" },
        allianceRank = Shr.AllianceRank.AllianceRank_COUNCIL,
    };
}
