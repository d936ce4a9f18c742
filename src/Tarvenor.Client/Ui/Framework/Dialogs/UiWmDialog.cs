namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>A dialog that signals when it has fully opened and fully closed. The map's automated tasks wait for these signals.</summary>
public class UiWmDialog : UiDialog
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
