using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>A window whose child views are enabled while it is open, and receive its context.</summary>
public class UiOverlay : UiOpenCloseAnimator
{
    readonly List<UiView> m_uiViews = [];
    readonly List<UiOpenCloseAnimator> m_windows = [];

    /// <summary>The front one of the open windows inside this one.</summary>
    public UiOpenCloseAnimator? InnerWindow
    {
        get
        {
            m_windows.Clear();
            GetAllInChildren(m_windows);
            return m_windows.FindLast(window => window != this && window.IsOpen);
        }
    }

    public virtual void EnableUiViews(bool enable, IDialogContext? localContext)
    {
        m_uiViews.Clear();
        GetAllInChildren(m_uiViews, inactive: true);
        foreach (var view in m_uiViews) view.LocalContext = localContext;
        // The templates of lists come first: a list that fills itself as soon as it is enabled clones them as they are.
        foreach (var view in m_uiViews)
            if (!view.SceneObject.ActiveInHierarchy) view.Enabled = enable;
        foreach (var view in m_uiViews) view.Enabled = enable;
    }

    public override void OnOpen(bool immediate)
    {
        base.OnOpen(immediate);
        if (UiView.DialogManager?.GoingBack != true) ScrollToTop();
        EnableUiViews(true, LocalContext);
    }

    /// <summary>Its views are not enabled before it opens, so that they know from the beginning what it is opened for.</summary>
    protected override void OnWake()
    {
        base.OnWake();
        EnableUiViews(false, null);
    }

    /// <summary>Closes the windows inside it, too.</summary>
    public override void OnClose(bool immediate)
    {
        while (InnerWindow is { } inner) inner.Close(immediate: true);
        base.OnClose(immediate);
        EnableUiViews(false, null);
    }

    /// <summary>Comes before the views are enabled, because some of them scroll to what they are opened for.</summary>
    void ScrollToTop()
    {
        List<ScrollView> areas = [];
        GetAllInChildren(areas, inactive: true);
        foreach (var area in areas) UiResetScrollbar.Reset(area);
    }
}
