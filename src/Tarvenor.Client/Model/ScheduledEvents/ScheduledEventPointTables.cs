/*
 * Holds one table of points for each kind of deed, all filled from a single message. Initialize
 * empties and refills every table, so nothing of an earlier message survives, and the getters
 * return 0 for a key without a row. Server names are converted to the client's enums while
 * filling, so that lookups need no conversion.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.ScheduledEvents;

/// <summary>How many points each deed earns. What is not listed earns none.</summary>
public sealed class ScheduledEventPointTables
{
    readonly Dictionary<UiResourceType, int> m_pointsPerResource = [];
    readonly Dictionary<UiEconomyType, int> m_pointsPerEconomyType = [];
    readonly Dictionary<int, int> m_pointsPerMonsterLevel = [];
    readonly Dictionary<UiGuardianRarity, int> m_pointsPerGuardianRarity = [];
    readonly Dictionary<TroopCategoryAndTier, int> m_pointsPerTroopTrain = [];
    readonly Dictionary<TroopCategoryAndTier, int> m_pointsPerTroopKill = [];

    public void Initialize(Resp.ScheduledEventPointsData? points)
    {
        // Null counts as a message without rows: the tables end up empty and do not keep their old
        // points.
        points ??= new();
        Fill(m_pointsPerEconomyType, points.economyPoints, row => (UiEnumHelper.Convert(row.type), row.points));
        Fill(m_pointsPerMonsterLevel, points.huntPoints, row => (row.monsterLevel, row.points));
        Fill(m_pointsPerResource, points.resourcePoints, row => (UiEnumHelper.Convert(row.resourceName), row.points));
        // The points for a guardian's rarity come from the material rows.
        Fill(m_pointsPerGuardianRarity, points.materialPoints, row => (UiEnumHelper.Convert(row.rarity), row.points));
        Fill(m_pointsPerTroopTrain, points.troopTrainPoints, row => (Key(row), row.points));
        Fill(m_pointsPerTroopKill, points.troopKillPoints, row => (Key(row), row.points));
    }

    public int GetPointsForResource(UiResourceType type) => m_pointsPerResource.GetValueOrDefault(type);
    public int GetPointsForEconomyType(UiEconomyType type) => m_pointsPerEconomyType.GetValueOrDefault(type);
    /// <summary>
    /// Only the exact level counts. With rows for levels 5 and 10, level 7 earns 0.
    /// </summary>
    public int GetPointsForMonsterLevel(int level) => m_pointsPerMonsterLevel.GetValueOrDefault(level);
    public int GetPointsForGuardianRarity(UiGuardianRarity rarity) => m_pointsPerGuardianRarity.GetValueOrDefault(rarity);
    /// <summary>
    /// The key is a record struct and compares by value, so a newly made one finds the row.
    /// </summary>
    public int GetPointsForTroopTrain(UiTroopCategory category, int tier) => m_pointsPerTroopTrain.GetValueOrDefault(new(category, tier));
    public int GetPointsForTroopKill(UiTroopCategory category, int tier) => m_pointsPerTroopKill.GetValueOrDefault(new(category, tier));

    /// <summary>
    /// Used for both training and killing, so that the two tables are keyed in the same way as
    /// their getters ask.
    /// </summary>
    static TroopCategoryAndTier Key(Resp.TroopPointData row) => new(UiEnumHelper.Convert(row.troopType), row.tier);

    /// <summary>
    /// `read` turns one row into its key and points, which lets rows of different types share this
    /// loop.
    /// </summary>
    void Fill<TKey, TRow>(Dictionary<TKey, int> table, List<TRow> rows, Func<TRow, (TKey Key, int Points)> read) where TKey : notnull
    {
        table.Clear();
        foreach (var (key, points) in rows.Select(read)) Records.AddOnce(this, table, key, points);
    }
}
