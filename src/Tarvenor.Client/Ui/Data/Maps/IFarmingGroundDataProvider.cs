using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Places where marches gather: who is there, and what is left. Without an argument, the one on the selected tile is meant.</summary>
public interface IFarmingGroundDataProvider
{
    bool HasFarmingGround(int x, int y);
    MapDataFarmingGround? GetFarmingGround(int x, int y);
    MapDataFarmingGround? GetSelectedFarmingGround();
    long GetId();
    int GetLevel();
    /// <summary>Worship for the body of a slain beast.</summary>
    UiResourceType GetFarmingGroundResourceType();
    UiResourceType GetFarmingGroundResourceType(MapDataFarmingGround farmingGround);
    long GetCurrentAmount();
    long GetExpiresAt();
    /// <summary>A slain beast whose body becomes a place to gather worship.</summary>
    bool IsSpawningShrine();
    bool IsSpawningShrine(int x, int y);
    /// <summary>Who has to come along; null if nobody has to.</summary>
    string? GetRequiredGuardianNameAndEvolution(out int evolution);

    bool IsOccupied(MapDataFarmingGround farmingGround);
    bool IsNotOccupied();
    bool IsOccupiedBySelf();
    bool IsOccupiedBySelf(MapDataFarmingGround farmingGround);
    bool IsOccupiedByEnemy();
    bool IsOccupiedByEnemy(MapDataFarmingGround farmingGround);
    /// <summary>By another member of the player's alliance.</summary>
    bool IsOccupiedByAlly();
    /// <summary>Here the player himself counts, too.</summary>
    bool IsOccupiedByAlly(MapDataFarmingGround farmingGround);
    int GetOccupantId();
    string GetOccupantName();
    string GetOccupantAllianceTag();
    int GetOccupantLevel();
    int GetOccupantAvatar();

    /// <summary>In seconds.</summary>
    int GetRemainingGatheringTime();
    float GetProgress();
    /// <summary>False if nothing is known of the march that gathers there.</summary>
    bool GetLoadInformationIfLoaded(
        MapDataFarmingGround? farmingGround, out long marchCurrentLootAmount, out long marchMaxLootAmount, out long correctedFarmingGroundAvailableAmount);
}
