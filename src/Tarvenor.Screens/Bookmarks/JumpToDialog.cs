using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Bookmarks;

/// <summary>The frame of the jump dialog. It reports every closing to its content.</summary>
public sealed class JumpToDialog : UiWmDialog
{
    public Action? m_onCloseDialogCb;

    public override void OnClose(bool immediate)
    {
        base.OnClose(immediate);
        m_onCloseDialogCb?.Invoke();
    }
}
