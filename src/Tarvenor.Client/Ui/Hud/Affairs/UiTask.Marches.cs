/*
 * Reads the state of a march or rally entry and carries out its clicks. The properties work it out
 * anew from m_rootTaskData and the data providers at each access, so they follow the entry's
 * current data without being reset. RallyId takes the id of the rally data if there is any;
 * otherwise it looks up the rally by MarchId, and just for the two rally march types. The progress
 * methods return the progress first and the remaining time second.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Hud.Affairs;

/// Entries for the player's marches and rallies.
public sealed partial class UiTask
{
    [Inject] public UiOpenInventorySignal OpenInventorySignal { get; set; }
    [Inject] public UiGoToMapCoordsSelectEntitySignal GotoMapSignal { get; set; }
    [Inject] public RallyShowDetailScreenSignal RallyShowDetailScreenSignal { get; set; }
    [Inject] public IAllianceBuildingsService AllianceBuildingsService { get; set; }

    /// <summary>
    /// Gives 0 if the entry has no march data, as a rally entry may.
    /// </summary>
    long MarchId => m_rootTaskData.m_marchData?.march?.id ?? 0;
    UiMarchType MarchType => Data.AffairMarchDataProvider.GetMarchType(MarchId);
    bool IsMarchMoving => Data.AffairMarchDataProvider.GetMarchStatus(MarchId) is UiMarchStatus.EnRoute or UiMarchStatus.Returning;
    bool IsRallyWaiting => Data.RallyInfoDataProvider.GetRallyState(RallyId) == UiRallyState.WaitingToBeLaunched;

    /// Below 1 if the march belongs to no rally.
    long RallyId => m_rootTaskData.m_rallyData?.id
        ?? (MarchType is UiMarchType.RallyAttack or UiMarchType.RallySupport ? Data.RallyInfoDataProvider.GetRallyThatContainsMarchId(MarchId) : 0);

    /// <summary>
    /// A builder still on its way does not count, so until it is stationed the entry shows the
    /// march's own progress.
    /// </summary>
    bool WorksAtAllianceBuilding => MarchType is UiMarchType.Construct or UiMarchType.Destruct or UiMarchType.Repair
        && Data.AffairMarchDataProvider.GetMarchStatus(MarchId) == UiMarchStatus.Stationed
        && Data.AffairMarchDataProvider.GetTargetType(MarchId) == WmEntityType.AllianceBuilding;

    (float, long) GetRallyProgress()
    {
        // While the rally waits, the values run towards its expiry; after that they follow its
        // march.
        var rallies = Data.RallyInfoDataProvider;
        return IsRallyWaiting
            ? (rallies.GetExpiryDurationProgress(RallyId), rallies.GetRemainingExpiryDuration(RallyId))
            : (rallies.GetMarchDurationProgress(RallyId), rallies.GetRemainingMarchDuration(RallyId));
    }

    /// A march that works on an alliance building shows the progress of that building.
    (float, long) GetMarchProgress()
    {
        var (marches, buildings) = (Data.AffairMarchDataProvider, Data.AllianceBuildingsDataProvider);
        if (!WorksAtAllianceBuilding) return (marches.GetDurationProgress(MarchId), marches.GetRemainingDuration(MarchId));
        long building = marches.GetTargetId(MarchId);
        if (buildings.GetAllianceBuildingInfo(building) != null)
            return (buildings.GetConstructionPointsProgress(building), buildings.GetConstructionPointsRemainingSecs(building));
        // Nothing is known about the building yet, so its data is requested and the progress stays
        // empty for now. The request is repeated at each call until the info is there.
        AllianceBuildingsService.GetBuildingInfo(building);
        return (0, 0);
    }

    void SpeedUpMarch()
    {
        // The signal does not carry the march id, so the selection has to be set before it is
        // dispatched.
        SelectionModel.SetSelectedMarchId(MarchId);
        OpenInventorySignal.Dispatch(UiInventoryContext.SpeedUpMarch, UiResourceType.Invalid, true, 0);
    }

    void GoToMarch()
    {
        ActionBar?.SetDefaultButtons();
        Data.AffairMarchDataProvider.GetTargetCoordinates(MarchId, out int x, out int y);
        GotoMapSignal.Dispatch(new(x, y), Data.AffairMarchDataProvider.GetTargetType(MarchId));
    }
}
