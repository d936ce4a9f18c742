/*
 * Handles the two locator buttons, one for centering on the player's city and one for the jump
 * dialog. A click goes through ClearTheWayThen, which cancels running tasks, ends the selection,
 * sets m_dialogState and queues the real action as a task. The state makes the buttons ignore
 * clicks while such an action is under way. Signals from the camera, the jump operation and the
 * task manager bring it back to Idle through BecomeIdle.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;
using TaskState = Tarvenor.WorldMap.Tasks.WmAutomatedTaskBase.TaskState;

namespace Tarvenor.Ui.Screens.Locators;

/// <summary>The flight home and the way to the jump dialog. Both first cancel whatever the camera is doing.</summary>
public sealed partial class LocatorDialogView
{
    enum DialogState { Idle, WaitingForCameraToReachCity, WaitingForCameraToReachUserCoords, WaitingForDialogClose }

    const float BUTTON_FADE_TIME = 0.2f;

    [Authored] public UiButtonWithTwoImages m_centerOnCityButton;
    [Authored] public UiButton m_jumpToButton;

    DialogState m_dialogState;

    [Inject] public UiShowGoToLocationSignal ShowGoToLocationSignal { get; set; }
    [Inject] public WmTriggerJumpToPlayerCityAnimatedSignal TriggerJumpToPlayerCityAnimatedSignal { get; set; }
    [Inject] public WmCameraReachedDestinationSignal CameraReachedDestinationSignal { get; set; }
    [Inject] public WmJumpToOperationStartedSignal JumpToOperationStartedSignal { get; set; }
    [Inject] public WmJumpToOperationCanceledSignal JumpToOperationCanceledSignal { get; set; }
    [Inject] public WmAutomatedTasksCancelAllInstantlySignal CancelAllTasksSignal { get; set; }
    [Inject] public WmCancelAutomatedTasksSignal CancelAutomatedTasksSignal { get; set; }
    [Inject] public WmUnselectSelectedEntityAndCloseAllDialogsSignal UnselectSelectedEntityAndCloseAllDialogsSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public WmQueueAndRunTaskSignal QueueAndRunTaskSignal { get; set; }

    public override void PostConstruct()
    {
        base.PostConstruct();
        // These two calls must come before the click callbacks are set, because ExplainOnHover
        // clears the callback of the button it is given.
        ExplainOnHover(m_centerOnCityButton.Get<UiButton>()!, "base.label.city", "base.map.compass_hint");
        ExplainOnHover(m_jumpToButton, "base.title.JumpToLocation", "base.map.jump_hint");
        m_centerOnCityButton.SetClickCallback(OnCenterOnCity);
        m_jumpToButton.SetClickCallback(OnJumpTo);
        JumpToOperationStartedSignal.AddListener(OnJumpToOperationStarted);
        JumpToOperationCanceledSignal.AddListener(BecomeIdle);
        CameraReachedDestinationSignal.AddListener(BecomeIdle);
        CancelAllTasksSignal.AddListener(BecomeIdle);
    }

    protected override void PreDestruct()
    {
        // Removes the four listeners that PostConstruct added, so a listener added there needs its
        // counterpart here.
        JumpToOperationStartedSignal.RemoveListener(OnJumpToOperationStarted);
        JumpToOperationCanceledSignal.RemoveListener(BecomeIdle);
        CameraReachedDestinationSignal.RemoveListener(BecomeIdle);
        CancelAllTasksSignal.RemoveListener(BecomeIdle);
    }

    static void ExplainOnHover(UiButton button, string titleKey, string textKey)
    {
        TooltipTrigger.AddTo(button, () => ToolTip?.Open(titleKey, textKey, null, null, localize: true));
        button.SetClickCallback(null);      // the click has work of its own
    }

    /// <summary>
    /// Leaves WaitingForDialogClose once the jump has begun, so both buttons accept clicks again
    /// during the flight.
    /// </summary>
    void OnJumpToOperationStarted() => m_dialogState = DialogState.WaitingForCameraToReachUserCoords;

    void BecomeIdle()
    {
        m_dialogState = DialogState.Idle;
        // Every return to Idle also fades the city button back to its deselected look.
        m_centerOnCityButton.SetButtonState(UiButtonWithTwoImages.ButtonState.BUTTON_DESELECTED, BUTTON_FADE_TIME);
    }

    void OnCenterOnCity()
    {
        // A second click during the flight home, or while the jump dialog is open, is ignored. A
        // flight to entered coordinates does not block it and is cancelled instead.
        if (m_dialogState is DialogState.WaitingForCameraToReachCity or DialogState.WaitingForDialogClose) return;
        // With the city already selected there is no flight, only the return to Idle.
        if (SelectionModel.EntitySelected && SelectionModel.IsSelected(Data.CityDataProvider.PlayerCityPosition)) BecomeIdle();
        else ClearTheWayThen(DialogState.WaitingForCameraToReachCity, TriggerJumpToPlayerCityAnimatedSignal.Dispatch);
    }

    bool OnJumpTo(UiButton button)
    {
        if (m_dialogState == DialogState.WaitingForDialogClose) return false;
        // Runs before the touch check, so a click with several fingers down still resets the
        // state, although it opens no dialog.
        BecomeIdle();
        if (Input.TouchCount > 1) return false;
        ClearTheWayThen(DialogState.WaitingForDialogClose, ShowGoToLocationDialog);
        return true;
    }

    void ShowGoToLocationDialog()
    {
        ShowGoToLocationSignal.Dispatch();
        // If the dialog did not open, no jump would start or be cancelled from it, and
        // WaitingForDialogClose would go on blocking both buttons.
        if (DialogManager?.GetCurrentDialogType() != DialogType.JumpToLocation) BecomeIdle();
    }

    /// <summary>Cancels the running tasks, then ends the selection, and does the action in the frame after that.</summary>
    void ClearTheWayThen(DialogState state, Action action) => CancelAutomatedTasksSignal.Dispatch(CreateTask(() =>
    {
        UnselectSelectedEntityAndCloseAllDialogsSignal.Dispatch();
        // Set only after the cancelling and the unselecting, so a BecomeIdle that they set off
        // cannot overwrite it, and before the action, which may itself call BecomeIdle.
        m_dialogState = state;
        QueueAndRunTaskSignal.Dispatch(CreateTask(action));
    }));

    /// <summary>
    /// Wraps an action as a task that runs it once and reports success at once. A flight started by
    /// the action therefore goes on after its task has finished, and its end is learned from the
    /// signals.
    /// </summary>
    WmProgrammableTask CreateTask(Action action) => AutomatedTaskManagerModel.CreateProgrammableTask(() =>
    {
        action();
        return TaskState.FinishedSuccessful;
    });
}
