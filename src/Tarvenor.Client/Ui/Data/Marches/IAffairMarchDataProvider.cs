using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// What lists say about single marches: what for, where, how far, with whom and with what load.
public interface IAffairMarchDataProvider
{
    int GetMarchAmountOfPlayer(long playerId);
    int GetMarchCountOfTypes(List<UiMarchType> types, long playerId);
    bool IsMarchAvailableOfType(List<UiMarchType> types, long playerId);
    List<Resp.ExtendedMarch>? GetMarchesOfPlayer(long playerId);
    /// Those on their way.
    List<Resp.ExtendedMarch> GetRunningMarchesOfPlayer(long playerId);
    List<long> GetRunningMarchIdsOfPlayer(long playerId);
    void GetMarchIdsOfPlayer(long playerId, ref List<long> outlist);

    UiMarchType GetMarchType(long marchId);
    UiMarchStatus GetMarchStatus(long marchId);
    int GetTroopAmount(long marchId);
    List<Resp.Troop> GetTroops(long marchId);
    List<Resp.Guardian> GetGuardians(long marchId);
    string GetRallyDestinationName(long marchId, long rallyId);
    string GetDestinationName(long marchId, long rallyId);
    /// Seconds.
    long GetRemainingDuration(long marchId);
    /// 0..1
    float GetDurationProgress(long marchId);
    List<Resp.Reward> GetDetailedLoot(long marchId);
    long GetTargetId(long marchId);
    MarchTarget GetTarget(long marchId);
    WmEntityType GetTargetType(long marchId);
    void GetTargetCoordinates(long marchId, out int x, out int y);
    MapDataFarmingGround? GetFarmingGroundInfoIfLoaded(long marchId);
    UiResourceType GetFarmingResourceType(long marchId);
    /// Neither the player's nor one that comes to him.
    bool IsUnknownMarch(long marchId);
    /// <param name="farmingGroundAvailableAmount">What was there when the server last told.</param>
    /// <param name="correctedAvailableAmount">What is there now, after what the march has gathered since.</param>
    bool GetMarchLoadInformation(
        long marchId, long farmingGroundAvailableAmount, out long currentLoot, out long maximumLoot, out long correctedAvailableAmount);
}
