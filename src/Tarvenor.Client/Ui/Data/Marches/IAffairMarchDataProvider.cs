using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>What lists say about single marches: what for, where, how far, with whom and with what load.</summary>
public interface IAffairMarchDataProvider
{
    int GetMarchAmountOfPlayer(long playerId);
    int GetMarchCountOfTypes(List<UiMarchType> types, long playerId);
    bool IsMarchAvailableOfType(List<UiMarchType> types, long playerId);
    List<Resp.ExtendedMarch>? GetMarchesOfPlayer(long playerId);
    /// <summary>Those on their way.</summary>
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
    /// <summary>Seconds.</summary>
    long GetRemainingDuration(long marchId);
    /// <summary>0..1</summary>
    float GetDurationProgress(long marchId);
    List<Resp.Reward> GetDetailedLoot(long marchId);
    long GetTargetId(long marchId);
    MarchTarget GetTarget(long marchId);
    WmEntityType GetTargetType(long marchId);
    void GetTargetCoordinates(long marchId, out int x, out int y);
    MapDataFarmingGround? GetFarmingGroundInfoIfLoaded(long marchId);
    UiResourceType GetFarmingResourceType(long marchId);
    /// <summary>Neither the player's nor one that comes to him.</summary>
    bool IsUnknownMarch(long marchId);
    /// <summary>What the march has gathered from the server's last word of it until the given time.</summary>
    long GetGathered(long marchId, long time);
    /// <param name="farmingGroundAvailableAmount">What was there when the server last told.</param>
    /// <param name="correctedAvailableAmount">What is there now, after what the march has gathered since.</param>
    bool GetMarchLoadInformation(
        long marchId, long farmingGroundAvailableAmount, out long currentLoot, out long maximumLoot, out long correctedAvailableAmount);
}
