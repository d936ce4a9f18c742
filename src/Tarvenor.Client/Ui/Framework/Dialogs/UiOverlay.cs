using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// A window whose child views are enabled while it is open, and receive its context.
public class UiOverlay : UiOpenCloseAnimator
{
    readonly List<UiView> m_uiViews = [];

    public virtual void EnableUiViews(bool enable, IDialogContext? localContext)
    {
        m_uiViews.Clear();
        GetAllInChildren(m_uiViews, inactive: true);
        foreach (var view in m_uiViews)
        {
            view.LocalContext = localContext;
            view.Enabled = enable;
        }
    }

    public override void OnOpen(bool immediate)
    {
        base.OnOpen(immediate);
        EnableUiViews(true, LocalContext);
    }

    public override void OnClose(bool immediate)
    {
        base.OnClose(immediate);
        EnableUiViews(false, null);
    }
}
