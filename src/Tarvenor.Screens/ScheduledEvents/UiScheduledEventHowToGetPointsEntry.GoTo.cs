/*
 * Leads from a group's headline to the place where its points are earned. OnGoToClick chooses by
 * m_headlineMode, which is set when the row is initialised. Most deeds go through Call, which only
 * dispatches an action type, while constructing and upgrading go through GoTo with a building
 * slot. For content rows the mode is Invalid, and a click does nothing.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The buttons that lead to where the points of a group are earned.</summary>
public sealed partial class UiScheduledEventHowToGetPointsEntry
{
    const int NO_SLOT = -1;

    [Inject] public ScheduledEventCallToActionSignal CallToActionSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public UiScrollToBuildingSlotSignal ScrollToBuildingSignal { get; set; }

    bool OnGoToClick(UiButton button)
    {
        switch (m_headlineMode)
        {
            case HeadlineMode.Resource: Call(UiScheduledEventStageActionButtonType.Gather); break;
            case HeadlineMode.KingdomConstruct: GoTo(Data.BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Invalid)); break;
            case HeadlineMode.KingdomUpgrade: GoTo(Data.BuildingDataProvider.GetLowestUpgradableBuilding(UiBuildingRestriction.None)); break;
            case HeadlineMode.KingdomResearch: Call(UiScheduledEventStageActionButtonType.Research); break;
            case HeadlineMode.Monster or HeadlineMode.Material: Call(UiScheduledEventStageActionButtonType.KillMonsters); break;
            case HeadlineMode.TrainTroops: Call(UiScheduledEventStageActionButtonType.TrainTroops); break;
            case HeadlineMode.BuildFortifications: Call(UiScheduledEventStageActionButtonType.TrainFortifications); break;
            // Catches CreateUndead, KillTroops, DestroyFortifications and KillUndead. A newly
            // added mode also ends up here unless it gets a case of its own above.
            case not HeadlineMode.Invalid: Call(UiScheduledEventStageActionButtonType.KillEnemyTroops); break;
        }
        return true;
    }

    void Call(UiScheduledEventStageActionButtonType type) => CallToActionSignal.Dispatch(type);

    void GoTo(int slot)
    {
        // Dialogs and overlays would cover the city, so they are closed first, whether or not
        // there is a slot to scroll to.
        DialogManager?.CloseAll(immediate: false);
        OverlayStack?.PopAll();
        // Without a slot, the player is only brought to the city scene. If he is already there,
        // closing the dialogs is all that happens.
        if (slot != NO_SLOT) ScrollToBuildingSignal.Dispatch(slot, 0, true, UiScrollToSlotAction.None);
        else if (!ApplicationModel.InsideCity) SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
    }
}
