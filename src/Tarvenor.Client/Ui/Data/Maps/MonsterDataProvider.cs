/*
 * Reads the selected monster, or one passed in, from WmMonsterDataModel and combines it with
 * server time, player statistics and item data. Members without an argument use Selected and
 * return 0, -1, an empty string or false when the tile has no monster, except that IsDead then
 * gives true and the required level -1. Loot and attack costs depend on type and level, not on a
 * particular monster, so they can be asked for without a selection. The reduced loot is stored in
 * the model and reused.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Reads the monsters on the map, and the static tables of their costs and loot.</summary>
public sealed class MonsterDataProvider : IMonsterDataProvider
{
    [Inject] public WmMonsterDataModel MonsterDataModel { get; set; }
    [Inject] public IUiSelectionModel WorldMapSelectionModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IStatsDataProvider StatsData { get; set; }
    [Inject] public IItemsDataProvider ItemsDataProvider { get; set; }

    MapDataMonster? Selected => MonsterDataModel.GetPointOfInterest(WorldMapSelectionModel.SelectedMapPosition);

    public bool HasMonster(int x, int y) => MonsterDataModel.HasPointOfInterest(x, y);
    public MapDataMonster? GetMonster(int x, int y) => MonsterDataModel.GetMonster(x, y);
    public long GetMonsterId() => GetMonsterId(Selected);
    public long GetMonsterId(MapDataMonster? monster) => monster?.Id ?? -1;
    public string GetMonsterType() => Selected?.Type ?? "";
    public int GetTier() => Selected?.Tier ?? 0;
    public int GetLevel() => Selected?.Level ?? 0;
    public int GetMaxMonsterLevel() => MonsterDataModel.GetMaxMonsterLevel();

    public float GetRemainingLifePercentage() => Selected is { } monster ? GetRemainingLifePercentage(monster) : 0;
    /// <summary>
    /// Casting before dividing keeps the fraction: 45 gives 0.45, where a division of whole numbers
    /// would give 0.
    /// </summary>
    public float GetRemainingLifePercentage(MapDataMonster monster) => (float)monster.HealthPercentage / 100;
    public bool IsDead() => Selected is not { IsDead: false };

    public long GetRemainingDuration() => Selected is { } monster ? GetRemainingDuration(monster) : 0;
    /// <summary>
    /// An expired monster gives 0 and never a negative time, the same value as no monster.
    /// </summary>
    public long GetRemainingDuration(MapDataMonster monster) => Math.Max(0, monster.ExpiresAt - ServerTimeModel.CurrentTime);

    public bool CanAttackMonster() => CanAttackMonster(Selected);
    /// <summary>
    /// The null test must come first, because the required level for null is -1, which a player
    /// without kills would meet.
    /// </summary>
    public bool CanAttackMonster(MapDataMonster? monster) => monster != null && StatsData.GetHighestMonsterLevelKilled() >= GetAttackRequiredMinLevel(monster);
    public int GetAttackRequiredMinLevel() => GetAttackRequiredMinLevel(Selected);
    /// <summary>
    /// One level below the monster: level 5 requires a kill of level 4, and level 1 gives 0, so it
    /// needs no earlier kill.
    /// </summary>
    public int GetAttackRequiredMinLevel(MapDataMonster? monster) => (monster?.Level ?? 0) - 1;
    public int GetAttackStaminaCosts() => Selected is { } monster ? GetAttackStaminaCosts(monster) : 0;
    /// <summary>
    /// Costs are looked up by level alone. Where StaminaCosts finds no stamina price the result is
    /// 0, unlike the dungeon provider, which reports -1.
    /// </summary>
    public int GetAttackStaminaCosts(MapDataMonster monster) => StaminaCosts.Of(MonsterDataModel.GetMonsterAttackCosts(monster.Level)) ?? 0;
    public int GetRecommendedMarchPowerForMonster(int monsterLevel) => MonsterDataModel.GetRecommendedMarchPowerForMonster(monsterLevel);

    public int GetHighestPossibleMaterialLoot(string monsterType, int monsterLevel) => MonsterDataModel.GetHighestMaterialLootAmount(monsterType, monsterLevel);

    /// <summary>
    /// Asks the model for a stored result first, and only on a miss reduces the whole loot table
    /// with BestLoot.
    /// </summary>
    public List<Resp.Reward> GetBestPossibleLoot(string monsterType, int monsterLevel)
    {
        if (MonsterDataModel.GetBestPossibleLoot(monsterType, monsterLevel, out var loot)) return loot;
        loot = BestLoot.Of(MonsterDataModel.GetPossibleLoot(monsterType, monsterLevel), ItemsDataProvider);
        // Sorting comes before storing, so that later calls, which return the stored list at once,
        // get it in order too.
        ItemsDataProvider.SortRewards(loot);
        // An empty result is not stored, so the next call computes it again and picks up loot that
        // the model has by then.
        if (loot.Count > 0) MonsterDataModel.SetBestPossibleLoot(monsterType, monsterLevel, loot);
        return loot;
    }
}
