namespace Tarvenor.Ui.Framework.Dialogs;

/// A dialog that tells when it is fully open and fully gone. Tasks that open and close dialogs wait for it.
public sealed class UiWmDialog : UiDialog
{
    [Authored] public bool m_dispatchOpenCloseSignal = true;

    protected override void OnFadeInFinished()
    {
        if (State == DialogState.Opening && m_dispatchOpenCloseSignal) Ingame?.DialogManager?.OnWmDialogFadeInComplete();
        base.OnFadeInFinished();
    }

    protected override void OnFadeOutFinished()
    {
        if (State == DialogState.Closing && m_dispatchOpenCloseSignal) Ingame?.DialogManager?.OnWmDialogFadeOutComplete();
        base.OnFadeOutFinished();
    }
}
