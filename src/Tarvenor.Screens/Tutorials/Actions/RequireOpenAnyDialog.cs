/*
 * Completes the step on a change of the opened dialog, whatever type the signal reports. The
 * listener is not a one-shot: it stays until the finish signal removes it, and each change before
 * that dispatches the completion signal.
 */
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Completes the step once another dialog has opened, or the open one has closed.</summary>
public sealed class RequireOpenAnyDialog : ITutorialAction
{
    [Inject] public UiOpenedDialogChangedSignal OpenedDialogChangedSignal { get; set; }
    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }
    [Inject] public TutorialFinishAllActionsSignal TutorialFinishAllActionsSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        OpenedDialogChangedSignal.AddListener(OnDialogOpened);
        TutorialFinishAllActionsSignal.AddOnce(RemoveListener);
    }

    void OnDialogOpened(DialogType type) => TutorialStepCompletedSignal.Dispatch();
    void RemoveListener() => OpenedDialogChangedSignal.RemoveListener(OnDialogOpened);
}
