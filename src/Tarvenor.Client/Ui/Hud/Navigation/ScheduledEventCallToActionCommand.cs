/*
 * Takes the player from an event stage to a place where its points can be earned. Execute first
 * clears dialogs and overlays, then picks a hunt, a startable mission or a building slot by the
 * button type. Research and Build try a mission first and fall back to a slot. The slot finders
 * may return NO_SLOT, which ScrollTo turns into a plain switch to the city.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Missions;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Shows where the points of an event stage are earned.</summary>
public sealed class ScheduledEventCallToActionCommand : Command
{
    const int NO_SLOT = -1;

    /// <summary>
    /// FindTemple takes the first temple that is ready, so this order is the priority.
    /// DailyRewardsExcuteActionCommand uses a different one.
    /// </summary>
    static readonly UiDivinePowerGroup[] s_templeOrder = [UiDivinePowerGroup.War, UiDivinePowerGroup.Protection, UiDivinePowerGroup.Wealth];

    [Inject] public UiScheduledEventStageActionButtonType ActionButtonType { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IBuildingDataProvider BuildingDataProvider { get; set; }
    [Inject] public IMissionsDataProvider MissionsDataProvider { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowersDataProvider { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public UiScrollToBuildingSlotSignal ScrollToBuildingSlotSignal { get; set; }
    [Inject] public UiGoToMissionSignal GoToMissionSignal { get; set; }
    [Inject] public UiSwitchToWorldmapAndInitiateHuntSignal SwitchToWorldmapAndInitiateHuntSignal { get; set; }

    public override void Execute()
    {
        // Done for every button type, since the targets lie in the scene behind the dialogs and
        // overlays.
        UiView.DialogManager?.CloseAll(immediate: false);
        UiView.OverlayStack?.PopAll();
        switch (ActionButtonType)
        {
            case UiScheduledEventStageActionButtonType.TrainTroops:
                ScrollTo(BuildingDataProvider.GetSlotId(UiBuildingType.Barracks));
                break;
            case UiScheduledEventStageActionButtonType.TrainFortifications:
                ScrollTo(BuildingDataProvider.GetSlotId(UiBuildingType.Stronghold));
                break;
            case UiScheduledEventStageActionButtonType.KillEnemyTroops:
                // Enemies have no single target, so the map is merely opened. Outside the city
                // nothing more happens.
                if (ApplicationModel.InsideCity) SwitchSceneSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
                break;
            case UiScheduledEventStageActionButtonType.Gather:
                Hunt(WmEntityType.FarmingGround);
                break;
            case UiScheduledEventStageActionButtonType.KillMonsters:
                Hunt(WmEntityType.Monster);
                break;
            case UiScheduledEventStageActionButtonType.Research:
                // The finder is passed as a method, because GoToMission may have to call it twice.
                // FindTemple runs only if both calls find nothing.
                if (!GoToMission(MissionsDataProvider.GetStartableResearchMission)) ScrollTo(FindTemple());
                break;
            case UiScheduledEventStageActionButtonType.Build:
                if (!GoToMission(GetBuildMission)) ScrollTo(FindBuildingSite());
                break;
        }
    }

    /// <summary>
    /// Fixes the restriction, so that the method has the one bool parameter GoToMission expects.
    /// </summary>
    Resp.MissionData? GetBuildMission(bool recommendedOnly) => MissionsDataProvider.GetStartableBuildMission(recommendedOnly, UiBuildingRestriction.None);

    /// <summary>Recommended missions go first.</summary>
    bool GoToMission(Func<bool, Resp.MissionData?> findMission)
    {
        // The wider search runs only when no recommended mission is found. False tells the caller
        // to use its own fallback.
        if ((findMission(true) ?? findMission(false)) is not { } mission) return false;
        GoToMissionSignal.Dispatch(mission, false);
        return true;
    }

    /// <summary>The first temple that is idle and has something to research.</summary>
    int FindTemple()
    {
        // If War is busy and Protection is idle with an unlocked power, Protection is chosen. If
        // no temple is ready, War is the default and its temple is shown anyway.
        var group = s_templeOrder.FirstOrDefault(IsReadyForResearch, UiDivinePowerGroup.War);
        return BuildingDataProvider.GetSlotId(UiEnumHelper.GetBuildingTypeForDivinePowerGroup(group));
    }

    /// <summary>
    /// A temple counts only if no research is running in it and there is also a power left to
    /// start.
    /// </summary>
    bool IsReadyForResearch(UiDivinePowerGroup group) =>
        string.IsNullOrEmpty(DivinePowersDataProvider.GetResearchingDivinePowerId(group))
        && !string.IsNullOrEmpty(DivinePowersDataProvider.GetHighestUnlockedDivinePower(group));

    int FindBuildingSite()
    {
        // Upgrading goes before building anew: an empty slot is looked for only when nothing can
        // be upgraded. That search may fail as well, which ScrollTo handles.
        int slot = BuildingDataProvider.GetLowestUpgradableBuilding(UiBuildingRestriction.None);
        return slot == NO_SLOT ? BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Invalid) : slot;
    }

    /// <summary>Only switches to the city if there is no such building.</summary>
    void ScrollTo(int slot)
    {
        // A real slot is passed on wherever the player is, with no scene switch here.
        if (slot != NO_SLOT) ScrollToBuildingSlotSignal.Dispatch(slot, 0, true, UiScrollToSlotAction.None);
        else if (!ApplicationModel.InsideCity) SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
    }

    void Hunt(WmEntityType target)
    {
        // The mode says what to hunt and the signal carries no target, so it must be set first.
        SelectionModel.SelectedWatchtowerMode = target;
        SwitchToWorldmapAndInitiateHuntSignal.Dispatch();
    }
}
