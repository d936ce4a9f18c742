using Tarvenor.CityScene.Cameras;
using Tarvenor.Frame.Application;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Turns the city until a building slot faces the player. It can also point the indicator arrow at the slot;
/// the click is left to the player.</summary>
public sealed class UiScrollToBuildingSlotCommand : Command
{
    [Inject] public int SlotId { get; set; }
    /// <summary>Degrees.</summary>
    [Inject] public float CameraDeviation { get; set; }
    [Inject] public bool ShowIndicator { get; set; }
    [Inject] public UiScrollToSlotAction AdditionalAction { get; set; }
    [Inject] public BuildingSlotModel BuildingSlotModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public UiStateModel StateModel { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiSwitchToCityAndScrollToSlotSignal SwitchToCityAndScrollToSlotSignal { get; set; }

    public override void Execute()
    {
        if (!ApplicationModel.InsideCity)
        {
            SwitchToCityAndScrollToSlotSignal.Dispatch(SlotId, CameraDeviation, ShowIndicator, AdditionalAction);
            return;
        }
        if (BuildingSlotModel.GetSlot(SlotId) is not { } slot) return;
        CameraOrbital.Instance?.ScrollToBuildingSlot(slot, CameraDeviation);
        if (ShowIndicator) PointAt(slot);
        // set last, because the end of an earlier indication resets it
        if (AdditionalAction == UiScrollToSlotAction.SetPremiumBuildQueueAsPreferred) StateModel.PreferPremiumQueueForNextBuildAction = true;
    }

    void PointAt(SceneObject slot)
    {
        if (UiView.UiManager.GetSceneCamera() is not { } camera) return;
        Retain();
        StateModel.AddUiJob(this);
        UiView.UiManager.m_indicatorArrow.IndicateNextClick(slot.Transform, camera, OnIndicatorDisabled);
    }

    /// <summary>The preferred queue is reset unless the player has clicked the indicated slot.</summary>
    void OnIndicatorDisabled()
    {
        StateModel.RemoveUiJob(this);
        if (SelectionModel.BuildingSlotId != SlotId) StateModel.PreferPremiumQueueForNextBuildAction = false;
        Release();
    }
}
