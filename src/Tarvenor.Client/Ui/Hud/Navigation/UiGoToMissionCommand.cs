/*
 * Leads to the place of a mission according to its type. MissionPlaces names the building, the
 * data provider finds its slot, and PointAt scrolls there; hunts go to the world map instead.
 * Dialogs are closed first, whatever the type.
 */
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Missions;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Shows where a mission is done: the building or a free slot for it, the temple, the barracks, or the watchtower.</summary>
public sealed class UiGoToMissionCommand : Command
{
    [Inject] public Resp.MissionData MissionData { get; set; }
    /// <summary>
    /// Only matters for build missions; the other types scroll without an action.
    /// </summary>
    [Inject] public bool PreferPremiumQueue { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IMissionsDataProvider MissionsDataProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public UiScrollToBuildingSlotSignal ScrollToBuildingSignal { get; set; }
    [Inject] public UiSwitchToWorldmapAndInitiateHuntSignal InitiateHuntSignal { get; set; }

    public override void Execute()
    {
        UiView.DialogManager?.CloseAll(immediate: false);
        var building = MissionPlaces.GetBuilding(MissionData);
        switch (MissionsDataProvider.GetType(MissionData))
        {
            case UiMissionType.Build:
                ShowWhereToBuild(building);
                break;
            case UiMissionType.Research:
                // Selected before scrolling, so that the temple can be opened with the mission's
                // power already chosen.
                SelectionModel.SelectedDivinePowerId = MissionData.target;
                PointAt(BuildingDataProvider.GetSlotId(building));
                break;
            case UiMissionType.Train:
                PointAt(BuildingDataProvider.GetSlotId(building));
                break;
            case UiMissionType.Hunt:
                // The hunt signal has no parameters, so the target is passed through the selection
                // model.
                SelectionModel.SelectedWatchtowerMode = WmEntityType.Monster;
                InitiateHuntSignal.Dispatch();
                break;
        }
    }

    void ShowWhereToBuild(UiBuildingType type)
    {
        // An existing building is preferred, and of several the one with the highest level.
        int slot = BuildingDataProvider.GetSlotIdWithHighestLevel(type);
        if (slot == UiSelectionModel.INVALID_SLOT_ID)
        {
            slot = BuildingDataProvider.GetFirstEmptySlot(type);
            // An empty slot does not say what should be built there, so the type is stored
            // separately.
            SelectionModel.WantedBuildingType = type;
        }
        // Tested again because the search for an empty slot can fail too. The player then gets a
        // message instead of a scroll.
        if (slot == UiSelectionModel.INVALID_SLOT_ID) UiView.MessageBox?.ShowInfo("base.ui.no_free_building_slots_header", "base.ui.no_free_building_slots");
        else PointAt(slot, PreferPremiumQueue ? UiScrollToSlotAction.SetPremiumBuildQueueAsPreferred : UiScrollToSlotAction.None);
    }

    void PointAt(int slot, UiScrollToSlotAction action = UiScrollToSlotAction.None) => ScrollToBuildingSignal.Dispatch(slot, 0, true, action);
}
