/*
 * Listens to the scene picker and completes the step when the picked object belongs to the
 * building in the wanted slot. If that slot is selected already, the step completes at once and no
 * listener is added. Otherwise the listener stays through wrong picks until the finish signal
 * removes it.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Hud.Slots;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Completes the step once the player has selected the building slot whose number is parameter 0.</summary>
public sealed class RequireClickOnBuildingSlotAction : ITutorialAction
{
    UiScenePicker? m_scenePicker;
    int m_slotId;

    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }
    [Inject] public BuildingSlotModel BuildingSlotModel { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        m_slotId = action.Number(0);
        if (SelectionModel.BuildingSlotId == m_slotId)
        {
            TutorialStepCompletedSignal.Dispatch();
            return;
        }
        // Detaches from the picker of an earlier call before m_scenePicker is replaced, so that
        // one pick is not handled twice.
        RemoveListener();
        m_scenePicker = view.m_scenePicker;
        TutorialFinishAllActionsSignal.AddOnce(RemoveListener);
        m_scenePicker.CallbackScenodePicked += OnGameObjectPricked;
    }

    void OnGameObjectPricked(SceneObject? picked)
    {
        // The picked object may lie above or below the building in the hierarchy, so its children
        // are searched first and then its parents. A pick of nothing arrives as null and is
        // ignored.
        if ((picked?.GetInChildren<Building>() ?? picked?.GetInParents<Building>()) is not { } building) return;
        if (BuildingSlotModel.GetSlotId(building.SceneObject) == m_slotId) TutorialStepCompletedSignal.Dispatch();
    }

    void RemoveListener() => m_scenePicker?.CallbackScenodePicked -= OnGameObjectPricked;
}
