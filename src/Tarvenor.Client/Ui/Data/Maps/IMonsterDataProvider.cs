using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// Beasts on the world map, and what hunting them takes and brings. Without an argument, the one on the selected tile is meant.
public interface IMonsterDataProvider
{
    bool HasMonster(int x, int y);
    MapDataMonster? GetMonster(int x, int y);
    long GetMonsterId();
    long GetMonsterId(MapDataMonster? monster);
    string GetMonsterType();
    int GetTier();
    int GetLevel();
    int GetMaxMonsterLevel();
    /// 0..1
    float GetRemainingLifePercentage();
    float GetRemainingLifePercentage(MapDataMonster monster);
    /// Also true without a beast.
    bool IsDead();
    /// In seconds, until it leaves.
    long GetRemainingDuration();
    long GetRemainingDuration(MapDataMonster monster);

    bool CanAttackMonster();
    bool CanAttackMonster(MapDataMonster? monster);
    /// The level of which the player must have slain one.
    int GetAttackRequiredMinLevel();
    int GetAttackRequiredMinLevel(MapDataMonster? monster);
    int GetAttackStaminaCosts();
    int GetAttackStaminaCosts(MapDataMonster monster);
    int GetRecommendedMarchPowerForMonster(int monsterLevel);
    /// One reward of each kind.
    List<Resp.Reward> GetBestPossibleLoot(string monsterType, int monsterLevel);
    int GetHighestPossibleMaterialLoot(string monsterType, int monsterLevel);
}
