/*
 * Answers questions about alliances from the static data. Plain limits, texts and costs are read
 * straight from m_staticData at the time of the call, while rank rewards and construction points
 * come from dictionaries that IndexAlliances builds. IndexAlliances must therefore run again
 * whenever m_staticData is replaced, or the lookups would still give the old values beside new
 * limits.
 */
namespace Tarvenor.Frame.StartupData;

/// <summary>Alliances: levels, limits, shop, leaderboard, and how fast their buildings grow.</summary>
public sealed partial class StartupDataModel
{
    Dictionary<int, List<Resp.Reward>> m_allianceLeaderBoardRankRewards = [];
    Dictionary<int, double> m_allianceBuildingTroopConstructionPointsData = [];
    /// <summary>
    /// By guardian level; the place in the inner list is the evolution, counted from 0.
    /// </summary>
    Dictionary<int, List<double>> m_allianceBuildingGuardianConstructionPointsData = [];

    /// <summary>
    /// Stays -1 as long as no rank has rewards, which keeps "no rewards" apart from a rank 0.
    /// </summary>
    public int MaxAllianceLeaderBoardRewardRank { get; private set; } = -1;
    public int AllianceLeaderBoardMinScore => m_staticData.allianceDivinePowerLeaderBoardMinimumScoreForRank;

    /// <summary>
    /// Levels count from 1 and lie in the list by position, level 1 at index 0, so the count is
    /// also the highest level. An empty table gives 0.
    /// </summary>
    public int GetAllianceMaxLevel() => m_staticData.allianceLevelData.Count;

    /// <summary>Levels outside the table read as its first and last one.</summary>
    public Resp.AllianceLevelData? GetAllianceLevelData(int level) =>
        m_staticData.allianceLevelData is { Count: > 0 } levels ? levels[Math.Clamp(level, 1, levels.Count) - 1] : null;

    public List<Resp.Reward>? GetAllianceDpDonationLeaderBoardRewards(int rank) => m_allianceLeaderBoardRankRewards.GetValueOrDefault(rank);
    public List<Resp.Reward> GetAllianceJoinRewards() => m_staticData.allianceJoinRewards;
    public int GetMaximumAllianceMembers() => m_staticData.maxAllianceMembers;
    public int GetAllianceNameCharMin() => m_staticData.minimumAllianceNameLength;
    public int GetAllianceNameCharLimit() => m_staticData.maximumAllianceNameLength;
    public int GetAllianceTagCharMin() => m_staticData.minimumAllianceTagLength;
    public int GetAllianceTagCharLimit() => m_staticData.maximumAllianceTagLength;
    public int GetAllianceKickMessageCharLimit() => m_staticData.maximumAllianceKickMessageLength;
    public int GetAllianceDescriptionMaxLength() => m_staticData.maximumAllianceDescriptionLength;
    public int GetAllianceInternalDescriptionMaxLength() => m_staticData.maximumAllianceInternalDescriptionLength;
    public int GetMinPalaceLevelForFreeAllianceCreation() => m_staticData.minPalaceLevelForFreeAllianceCreation;
    public int GetEarlyAllianceCreationPremiumCost() => m_staticData.allianceCreationPremiumCost;

    public List<string>? GetAllianceShopUnlimitedItemIds() => m_staticData.allianceShop?.unlimitedItemIds;
    public List<string>? GetAllianceShopSupplierItemsIds() => m_staticData.allianceShop?.supplierItemIds;
    /// <summary>
    /// Without a shop this is 0, the same as for a shop open from the start. The two lists above
    /// are null in that case and tell the difference.
    /// </summary>
    public int GetAllianceShopMinimumAllianceLevel() => m_staticData.allianceShop?.minAllianceLevel ?? 0;

    public float GetAllianceBuildingSpyCostFactor() => m_staticData.allianceBuildingSpyCostFactor;
    public double GetTroopAllianceBuildingsConstructionPointsPerSecond(int troopTier) =>
        m_allianceBuildingTroopConstructionPointsData.GetValueOrDefault(troopTier);
    /// <summary>
    /// An unknown level and an evolution outside its list both give 0. With the points [1.5, 2] for
    /// level 3, evolution 1 gives 2 and evolution 2 gives 0.
    /// </summary>
    public double GetGuardianAllianceBuildingsConstructionPointsPerSecond(int level, int evolution) =>
        m_allianceBuildingGuardianConstructionPointsData.GetValueOrDefault(level)?.ElementAtOrDefault(evolution) ?? 0;

    void IndexAlliances()
    {
        m_allianceLeaderBoardRankRewards = UniqueTable(m_staticData.allianceDivinePowerLeaderBoardRankRewards, data => data.rank, data => data.rewards);
        // Max throws on an empty sequence of numbers, hence the -1. Ranks may have gaps: with
        // rewards for 1, 2 and 5 this is 5, yet rank 4 still has none.
        MaxAllianceLeaderBoardRewardRank = m_allianceLeaderBoardRankRewards.Keys.DefaultIfEmpty(-1).Max();
        m_allianceBuildingTroopConstructionPointsData =
            UniqueTable(m_staticData.allianceBuildingTroopConstructionPoints, data => data.troopTier, data => data.pointsPerSecond);
        m_allianceBuildingGuardianConstructionPointsData =
            UniqueTable(m_staticData.allianceBuildingGuardianConstructionPoints, data => data.guardianLevel, data => data.pointsPerSecondByEvolution);
    }
}
