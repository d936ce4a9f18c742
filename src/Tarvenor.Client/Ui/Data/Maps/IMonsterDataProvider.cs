using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Beasts on the world map, and what hunting them takes and brings. Without an argument, the one on the selected tile is meant.</summary>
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
    /// <summary>0..1</summary>
    float GetRemainingLifePercentage();
    float GetRemainingLifePercentage(MapDataMonster monster);
    /// <summary>Also true without a beast.</summary>
    bool IsDead();
    /// <summary>In seconds, until it leaves.</summary>
    long GetRemainingDuration();
    long GetRemainingDuration(MapDataMonster monster);

    bool CanAttackMonster();
    bool CanAttackMonster(MapDataMonster? monster);
    /// <summary>The level of which the player must have slain one.</summary>
    int GetAttackRequiredMinLevel();
    int GetAttackRequiredMinLevel(MapDataMonster? monster);
    int GetAttackStaminaCosts();
    int GetAttackStaminaCosts(MapDataMonster monster);
    int GetRecommendedMarchPowerForMonster(int monsterLevel);
    /// <summary>One reward of each kind.</summary>
    List<Resp.Reward> GetBestPossibleLoot(string monsterType, int monsterLevel);
    int GetHighestPossibleMaterialLoot(string monsterType, int monsterLevel);
}
