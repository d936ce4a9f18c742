/*
 * Requests the dialog once and then ends on whichever signal comes first: a completed opening, or
 * a change of the open dialog, which succeeds only if it brought this task's dialog.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Opens a dialog and waits until it has faded in. Fails if it cannot be opened or another one takes its place.</summary>
public sealed class WmAutomatedOpenDialogTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedOpenDialogTask)
{
    DialogType m_dialogType;

    [Inject] public UiOpenedDialogChangedSignal DialogChangedSignal { get; set; }
    [Inject] public DialogOpenCompletedSignal DialogOpenCompletedSignal { get; set; }

    public void Initialize(DialogType dialogType) => m_dialogType = dialogType;

    public override void PerformTask()
    {
        if (State != TaskState.Running) return;
        State = TaskState.WaitingForExternalStateChange;
        DialogOpenCompletedSignal.AddListener(Succeed);
        // A missing dialog manager gives null here and counts as a refusal. The change listener is
        // added only after the request, so changes during the call do not end the task, and not at
        // all if the task has already finished, since StopListening has then run.
        if (UiView.DialogManager?.OpenByType(m_dialogType, closeOthers: true, overrideAddToHistory: false) != true) Fail();
        else if (!Finished) DialogChangedSignal.AddListener(OnDialogChanged);
    }

    protected override void StopListening()
    {
        DialogChangedSignal.RemoveListener(OnDialogChanged);
        DialogOpenCompletedSignal.RemoveListener(Succeed);
    }

    void OnDialogChanged(DialogType dialog) => Finish(dialog == m_dialogType);
}
