/*
 * Listens to one signal for dialogs and one for overlays, and completes the step when neither kind
 * is left open. Both signals lead to the same check, because the end of one kind says nothing
 * about the other: if the last dialog closes under an open overlay, the step waits for the
 * overlay's signal.
 */
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Completes the step once the player has closed all dialogs and overlays.</summary>
public sealed class RequireCloseDialogs : ITutorialAction
{
    [Inject] public UiAllDialogsClosedSignal DialogsClosedSignal { get; set; }
    [Inject] public UiOverlayClosedSignal OverlayClosedSignal { get; set; }
    [Inject] public TutorialFinishAllActionsSignal FinishAllActionsSignal { get; set; }
    [Inject] public TutorialStepCompletedSignal StepCompletedSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        DialogsClosedSignal.AddListener(OnDialogClosed);
        OverlayClosedSignal.AddListener(OnOverlayClosed);
        FinishAllActionsSignal.AddOnce(RemoveListeners);
    }

    void OnDialogClosed()
    {
        // A missing manager or stack does not match its pattern, so null counts as not yet closed.
        if (TutorialView.DialogManager is { HasOpenDialogs: false } && TutorialView.OverlayStack is { IsEmpty: true }) StepCompletedSignal.Dispatch();
    }

    void OnOverlayClosed(OverlayType type) => OnDialogClosed();

    void RemoveListeners()
    {
        DialogsClosedSignal.RemoveListener(OnDialogClosed);
        OverlayClosedSignal.RemoveListener(OnOverlayClosed);
    }
}
