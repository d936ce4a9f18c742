using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Missions;
using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Navigation;

/// Leads to where a mission is done: to the building that it asks for or a place for it, or to where troops, powers and beasts are.
public sealed class UiGoToMissionCommand : Command
{
    [Inject] public Resp.MissionData MissionData { get; set; }
    [Inject] public bool PreferPremiumQueue { get; set; }
    [Inject] public IMissionsDataProvider MissionsDataProvider { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlotSignal { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }
    [Inject] public UiGoToDivinePowerSignal GoToDivinePowerSignal { get; set; }
    [Inject] public UiSwitchToWorldmapAndInitiateHuntSignal InitiateHuntSignal { get; set; }

    public override void Execute()
    {
        switch (MissionsDataProvider.GetType(MissionData))
        {
            case UiMissionType.Build: GoToBuilding(); break;
            case UiMissionType.Train: GoToBuildingSignal.Dispatch(MissionPlaces.TrainingPlace(MissionData), UiActionButtonType.VisitBuilding); break;
            case UiMissionType.Research: GoToDivinePowerSignal.Dispatch(MissionData.target); break;
            case UiMissionType.Hunt: InitiateHuntSignal.Dispatch(); break;
        }
    }

    void GoToBuilding()
    {
        var type = UiEnumHelper.GetEnumForBuildingName(MissionData.target);
        int slot = MissionData.level > 1 ? BuildingDataProvider.GetSlotIdAtLevel(type, MissionData.level - 1) : -1;
        if (slot != -1) GoToSlotSignal.Dispatch(slot, UiActionButtonType.UpgradeBuilding);
        else if (BuildingDataProvider.GetSlotId(type) != -1 || BuildingDataProvider.GetFirstEmptySlot(type) != -1) GoToBuildingSignal.Dispatch(type, UiActionButtonType.UpgradeBuilding);
        else UiView.MessageBox?.ShowInfo("base.ui.no_free_building_slots_header", "base.ui.no_free_building_slots");
    }
}
