using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// Places where marches gather: who is there, and what is left. Without an argument, the one on the selected tile is meant.
public interface IFarmingGroundDataProvider
{
    bool HasFarmingGround(int x, int y);
    MapDataFarmingGround? GetFarmingGround(int x, int y);
    MapDataFarmingGround? GetSelectedFarmingGround();
    long GetId();
    int GetLevel();
    /// Worship for the body of a slain beast.
    UiResourceType GetFarmingGroundResourceType();
    UiResourceType GetFarmingGroundResourceType(MapDataFarmingGround farmingGround);
    long GetCurrentAmount();
    long GetExpiresAt();
    /// A slain beast whose body becomes a place to gather worship.
    bool IsSpawningShrine();
    bool IsSpawningShrine(int x, int y);
    /// Who has to come along; null if nobody has to.
    string? GetRequiredGuardianNameAndEvolution(out int evolution);

    bool IsOccupied(MapDataFarmingGround farmingGround);
    bool IsNotOccupied();
    bool IsOccupiedBySelf();
    bool IsOccupiedBySelf(MapDataFarmingGround farmingGround);
    bool IsOccupiedByEnemy();
    bool IsOccupiedByEnemy(MapDataFarmingGround farmingGround);
    /// By another member of the player's alliance.
    bool IsOccupiedByAlly();
    /// Here the player himself counts, too.
    bool IsOccupiedByAlly(MapDataFarmingGround farmingGround);
    int GetOccupantId();
    string GetOccupantName();
    string GetOccupantAllianceTag();
    int GetOccupantLevel();
    int GetOccupantAvatar();

    /// In seconds.
    int GetRemainingGatheringTime();
    float GetProgress();
    /// False if nothing is known of the march that gathers there.
    bool GetLoadInformationIfLoaded(
        MapDataFarmingGround? farmingGround, out long marchCurrentLootAmount, out long marchMaxLootAmount, out long correctedFarmingGroundAvailableAmount);
}
