/*
 * Supplies the alliances that the other samples look up, and starts the player outside them.
 * `SampleMembership.Join` finds its alliance by id in the list that `Fill` writes to the model.
 */
using Tarvenor.Model.Alliances;
using static Tarvenor.Proto.Shared.AllianceJoinMode;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>The alliances of the sample world. The sample player belongs to none until `SampleMembership.Join`.</summary>
sealed class SampleAlliances : ISampleData
{
    public void BindDoubles(Binder binder) => binder.Substitute<IAlliancesService, SampleAlliancesService>();

    public void Fill(Binder binder, long now)
    {
        var model = binder.Get<AlliancesDataModel>();
        model.Initialize(Shr.AllianceRank.AllianceRank_INVALID, inviteRequestCount: 0, playerId: 7, allianceId: -1, leaderboardReward: null);
        model.UpdateList(All(), isSearchResult: false);
    }

    /// <summary>
    /// Builds new objects at each call, so a caller may change its result without touching
    /// another's. The order matters: other samples take entry 0 as the player's alliance. Id 6
    /// serves as the invader in `SampleAllianceBuildings`, and 9 must stay free for an alliance
    /// that the player creates.
    /// </summary>
    public static List<Shr.AllianceInfo> All() =>
    [
        Alliance(SampleMembership.ALLIANCE_ID, "Reed Brothers", "REED", members: 12, power: 4_812_300),
        Alliance(4, "Heron Court", "HERN", members: 48, power: 31_640_000, AllianceJoinMode_LOCKED),
        Alliance(5, "Salt and Cedar", "SALT", members: 31, power: 12_905_400),
        Alliance(6, "The Seven Lamps", "LAMP", members: 50, power: 40_112_700),
        Alliance(8, "Dune Walkers", "DUNE", members: 3, power: 96_200),
    ];

    static Shr.AllianceInfo Alliance(int id, string name, string tag, int members, long power, Shr.AllianceJoinMode mode = AllianceJoinMode_OPEN) =>
        new() { id = id, name = name, tag = tag, memberCount = members, power = power, joinMode = mode, languageFlag = "INT" };
}
