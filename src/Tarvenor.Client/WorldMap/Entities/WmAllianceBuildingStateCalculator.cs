/*
 * Holds no state of its own: each answer is worked out from the info that is passed in. `GetState`
 * combines the server's state with the construction points and their rate, and the other methods
 * build on its result. The answer can change whenever the info or the provider's values do, so
 * `WmAllianceBuilding` asks in each frame and the marker each second while it shows a timer.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.WorldMap.Data;
using static Tarvenor.WorldMap.Entities.WmAllianceBuildingState;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Derives how an alliance building is shown from its state on the server.</summary>
public static class WmAllianceBuildingStateCalculator
{
    /// <summary>
    /// The info is a new object, so replacing a value on the building later does not reach it. Call
    /// this again after an update and hand the result on.
    /// </summary>
    public static AllianceBuildingStateInfo GetStateInfo(MapDataAllianceBuilding building) => new()
    {
        BuildingId = building.Id,
        Type = building.Type,
        Level = building.Level,
        State = building.State,
        LastUpdated = building.LastUpdate,
        IsConstructed = building.IsConstructed,
        ConstructionPoints = building.ConstructionPoints,
        ConstructionPointsPerSecond = building.ConstructionPointsPerSecond,
        ResourceAmountRemaining = building.ResourceAmountRemaining,
        ResourceAmountChangePerSecond = building.ResourceAmountChangePerSecond,
        AllianceId = building.AllianceId,
        InvaderAllianceId = building.InvaderAllianceId,
    };

    /// <summary>
    /// The first arm that fits wins, so build mode overrides whatever the server says. Under
    /// `Constructing`, a rate of 0 with 0 points is waiting, a rate of 0 with 40 points is paused,
    /// and a rate of 5 is constructing even at 0 points. Under `Invaded`, a rate of -3 with 10
    /// points is destructing, but with 0 points left it is only invaded. Server states without an
    /// arm are shown as active.
    /// </summary>
    public static WmAllianceBuildingState GetState(
        AllianceBuildingStateInfo info) => (info.State, info.ConstructionPointsPerSecond, info.ConstructionPoints) switch
        {
            _ when info.IsBuildMode => BuildMode,
            (AllianceBuildingState.Constructing, 0, 0) => WaitingForConstruction,
            (AllianceBuildingState.Constructing, 0, > 0) => ConstructionPaused,
            (AllianceBuildingState.Constructing, _, _) => Constructing,
            (AllianceBuildingState.Demolished, _, _) => Demolished,
            (AllianceBuildingState.Regenerating, _, _) => Regenerating,
            (AllianceBuildingState.Invaded, < 0, > 0) => Destructing,
            (AllianceBuildingState.Invaded, _, _) => Invaded,
            (AllianceBuildingState.Repairing, 0, _) => RepairingPaused,
            (AllianceBuildingState.Repairing, _, _) => Repairing,
            _ => Active,
        };

    /// <summary>
    /// Compares the numbers of the enum, so the order of its members matters: a new state placed
    /// after `Constructing` counts as built.
    /// </summary>
    public static bool IsBuilt(AllianceBuildingStateInfo info) => GetState(info) > Constructing;

    /// <summary>
    /// Invasion and destruction are measured in construction points too, since destruction is what
    /// lowers them. For `Invalid`, progress and remaining time are both 0, unless the caller names
    /// a type.
    /// </summary>
    public static WmAllianceBuildingProgressType GetProgressState(WmAllianceBuildingState state) => state switch
    {
        Constructing or Repairing or Invaded or Destructing => WmAllianceBuildingProgressType.ConstructionPoints,
        Regenerating => WmAllianceBuildingProgressType.PlunderResources,
        _ => WmAllianceBuildingProgressType.Invalid,
    };

    /// <summary>0..1. Without a type, the one that fits the building's state is measured.</summary>
    public static float GetProgressPercentage(IAllianceBuildingsDataProvider provider,
        AllianceBuildingStateInfo info, WmAllianceBuildingProgressType? type = null) =>
        (type ?? GetProgressState(GetState(info))) switch
        {
            WmAllianceBuildingProgressType.ConstructionPoints => provider.GetConstructionPointsProgress(info),
            WmAllianceBuildingProgressType.PlunderResources => provider.GetPlunderResourcesProgress(info),
            _ => 0,
        };

    /// <summary>In seconds.</summary>
    public static long GetTimeRemaining(IAllianceBuildingsDataProvider provider, AllianceBuildingStateInfo info, WmAllianceBuildingProgressType? type = null) =>
        (type ?? GetProgressState(GetState(info))) switch
        {
            WmAllianceBuildingProgressType.ConstructionPoints => provider.GetConstructionPointsRemainingSecs(info),
            WmAllianceBuildingProgressType.PlunderResources => provider.GetPlunderRegeneratingRemainingSecs(info),
            _ => 0,
        };
}
