/*
 * Asks once for the dialog to be closed and then ends on the signal that a close has completed,
 * which it dispatches itself when no dialog manager reports a close, so the chain does not wait
 * for ever.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Tasks;

/// <summary>Closes a dialog if it is the current one, and waits until it has faded out.</summary>
public sealed class WmAutomatedCloseDialogTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedCloseDialogTask)
{
    DialogType m_dialogType;

    [Inject] public DialogCloseCompletedSignal DialogCloseCompletedSignal { get; set; }

    public void Initialize(DialogType dialogType) => m_dialogType = dialogType;

    public override void PerformTask()
    {
        if (State != TaskState.Running) return;
        State = TaskState.WaitingForExternalStateChange;
        // Added before the request, so that a signal sent during the call is heard too.
        DialogCloseCompletedSignal.AddListener(Succeed);
        if (UiView.DialogManager?.CloseCurrent(m_dialogType) != true) DialogCloseCompletedSignal.Dispatch();
    }

    protected override void StopListening() => DialogCloseCompletedSignal.RemoveListener(Succeed);
}
