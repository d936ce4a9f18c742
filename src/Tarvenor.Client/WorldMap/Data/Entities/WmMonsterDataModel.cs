/*
 * Merges the monster records of an answer and answers questions about fighting monsters by type
 * and level. InitializeStaticData has to run before the cost, power and loot getters can give more
 * than their empty answers. Loot comes from two sources: the static tables, read through GetLoot,
 * and a cache that callers fill with SetBestPossibleLoot and that is emptied when static data is
 * loaded.
 */
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>The monsters around the camera, and the static tables of attack costs, recommended power and loot.</summary>
public sealed class WmMonsterDataModel : WmAbstractPointOfInterestModel<MapDataMonster, Resp.MapMonster>
{
    /// <summary>
    /// Serves as the initial capacity of the dictionaries and is no limit: higher levels still fit.
    /// </summary>
    const int MAX_LEVEL_ASSUMPTION = 20;

    /// <summary>
    /// Shared by all lookups without a result, so a caller that added to it would change every
    /// later empty answer.
    /// </summary>
    static readonly List<Resp.Reward> s_emptyRewardList = [];

    readonly Dictionary<int, Resp.MonsterAttackNeededPower> m_monsterAttackNeededPowerPerLevel = new(MAX_LEVEL_ASSUMPTION);
    readonly Dictionary<int, Resp.MonsterAttackCost> m_monsterAttackCostsPerLevel = new(MAX_LEVEL_ASSUMPTION);
    readonly Dictionary<(string Type, int Level), List<Resp.Reward>> m_bestPossibleLootByLevel = [];
    /// <summary>Element 0 of each array belongs to level 1.</summary>
    readonly Dictionary<string, LevelLoot[]> m_monsterAttackLootByMonsterTable = [];
    int m_maximumMonsterLevel;

    [Inject] public WmMonsterAddedSignal MonsterAddedSignal { get; set; }
    [Inject] public WmMonsterUpdatedSignal MonsterUpdatedSignal { get; set; }
    [Inject] public WmMonsterRemovedSignal MonsterRemovedSignal { get; set; }

    public void InitializeStaticData(Resp.StaticStartupData staticData)
    {
        m_monsterAttackCostsPerLevel.Clear();
        foreach (var cost in staticData.monsterAttackCost) m_monsterAttackCostsPerLevel[cost.monsterLevel] = cost;

        m_monsterAttackNeededPowerPerLevel.Clear();
        foreach (var power in staticData.monsterAttackNeededPower) m_monsterAttackNeededPowerPerLevel[power.monsterLevel] = power;
        // The highest level comes from the power table, not from the costs or the loot. The
        // appended 0 keeps Max from throwing on an empty table.
        m_maximumMonsterLevel = m_monsterAttackNeededPowerPerLevel.Keys.Append(0).Max();

        // Cached loot belongs to the tables it was found under, so it must not outlive them.
        m_bestPossibleLootByLevel.Clear();
        m_monsterAttackLootByMonsterTable.Clear();
        // The position in lootTable stands for the level, so the records must come in order from
        // level 1 without gaps. If a monster type occurs twice the first table stays, whereas for
        // costs and power the last record of a level wins.
        foreach (var table in staticData.monsterAttackLootByMonster)
            m_monsterAttackLootByMonsterTable.TryAdd(table.monsterType, [.. table.lootTable.Select(level => new LevelLoot(level))]);
    }

    public MapDataMonster? GetMonster(int x, int y) => GetPointOfInterest(x, y);

    /// <summary>The nearest living monster, where each distance counts as many times as the monster has levels.</summary>
    public MapDataMonster? GetClosestLowestLevelMonster(int x, int y) =>
        GetClosestPointOfInterest(x, y, monster => !monster.IsDead, (monster, distance) => monster.Level * distance * monster.Level);

    public int GetMaxMonsterLevel() => m_maximumMonsterLevel;
    /// <summary>
    /// The level is not clamped as it is for loot: one that the table lacks gives 0.
    /// </summary>
    public int GetRecommendedMarchPowerForMonster(int monsterLevel) => m_monsterAttackNeededPowerPerLevel.GetValueOrDefault(monsterLevel)?.power ?? 0;
    /// <summary>
    /// Null means that the table has no entry for the level. Otherwise the caller gets the static
    /// data's own list and must not change it.
    /// </summary>
    public List<Shr.Cost>? GetMonsterAttackCosts(int monsterLevel) => m_monsterAttackCostsPerLevel.GetValueOrDefault(monsterLevel)?.cost;
    public int GetHighestMaterialLootAmount(string monsterType, int monsterLevel) => GetLoot(monsterType, monsterLevel)?.HighestMaterialAmount ?? 0;

    /// <summary>The list belongs to the static data and must not be changed.</summary>
    public List<Resp.Reward> GetPossibleLoot(string monsterType, int monsterLevel) => GetLoot(monsterType, monsterLevel)?.Rewards ?? s_emptyRewardList;

    /// <summary>Reads the cache that screens fill through `SetBestPossibleLoot`.</summary>
    public bool GetBestPossibleLoot(string monsterType, int monsterLevel, out List<Resp.Reward> loot)
    {
        // The result tells a cached empty list (true) from a missing entry (false), though the
        // loot is empty in both cases.
        bool isCached = m_bestPossibleLootByLevel.TryGetValue((monsterType, monsterLevel), out var cached);
        loot = cached ?? s_emptyRewardList;
        return isCached;
    }

    public void SetBestPossibleLoot(string monsterType, int monsterLevel, List<Resp.Reward>? loot)
    {
        // Null leaves an earlier entry in place. The list is stored without copying, so later
        // changes by the caller show up in the cache.
        if (loot != null) m_bestPossibleLootByLevel[(monsterType, monsterLevel)] = loot;
    }

    public override void Initialize(MapDataMonster entity, Resp.MapMonster message) =>
        entity.Initialize(message, new(MonsterAddedSignal, MonsterUpdatedSignal, MonsterRemovedSignal));

    public override bool DoesObjectIntersect(WmRect rect, Resp.MapMonster message) => rect.Intersects(WmUtils.ToTile(message.coordinates));

    protected override List<Resp.MapMonster> GetRecords(Resp.Viewport viewport) => viewport.monsters;

    /// <summary>
    /// Levels outside the table use its nearest end: with 5 entries, level 0 reads index 0, level 3
    /// index 2 and level 9 index 4. The length check must come first, since Clamp throws when its
    /// maximum of 0 lies below its minimum of 1.
    /// </summary>
    LevelLoot? GetLoot(string monsterType, int monsterLevel) =>
        m_monsterAttackLootByMonsterTable.GetValueOrDefault(monsterType) is { Length: > 0 } levels
            ? levels[Math.Clamp(monsterLevel, 1, levels.Length) - 1]
            : null;

    sealed class LevelLoot(Resp.MonsterAttackLootTable table)
    {
        public List<Resp.Reward> Rewards { get; } = table.loot;
        /// <summary>
        /// Worked out once per level when the static data loads: amounts of 30 and 80 give 80, and
        /// an empty list gives 0 because of the appended 0.
        /// </summary>
        public int HighestMaterialAmount { get; } = table.materialAmount.Append(0).Max();
    }
}
