using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>An overlay that configures the top and bottom bars while it is open.</summary>
public partial class UiDialog : UiOverlay
{
    UiButton.CbClick? m_backButtonCallback;
    bool m_usesBackImage;

    /// <summary>These are closed while the dialog is open.</summary>
    [Authored] public UiOpenCloseAnimator[] m_objectsToHide = [];
    /// <summary>The dialog's own close button. If it has one, closing leaves the bars unchanged.</summary>
    [Authored] public UiButton? m_closeButton;
    /// <summary>True if the top bar's close button closes the dialog.</summary>
    [Authored] public bool m_useTopBarCloseButton;
    [Authored] public bool m_hideTopBar;
    [Authored] public bool m_hideBottomBar;

    /// <summary>True if closing always returns to the city, so that the top bar shows a cross instead of a back arrow.</summary>
    public bool NeverLeadsBack { get; set; }

    /// <summary>Returns the context that would open the dialog as the player leaves it: at the page that he has turned to, with what he has chosen there.
    /// Going back to the dialog opens it with this context. Null in a dialog that reopens as it was opened.</summary>
    public Func<IDialogContext?>? GetCurrentPage { get; set; }

    public bool HideBottomBar
    {
        set
        {
            if (value == m_hideBottomBar) return;
            m_hideBottomBar = value;
            if (!IsOpen) return;
            Ingame?.BottomBar?.SetActive(!value);
            UpdateActionBar();
        }
    }

    public override void OnOpen(bool immediate)
    {
        base.OnOpen(immediate);
        foreach (var other in m_objectsToHide)
            if (!other.IsClosed) other.OnClose(immediate: false);
        if (m_closeButton != null) m_closeButton.SetClickCallback(OnBtBack);
        else EnableBackButton(m_backButtonCallback, m_usesBackImage);
        if (m_hideTopBar) TopBar?.SetActive(false);
        else UpdateTopBar();
        Ingame?.BottomBar?.SetActive(!m_hideBottomBar);         // the strategic map may have hidden it
        if (!m_hideBottomBar) UpdateActionBar();
    }

    public override void OnClose(bool immediate)
    {
        bool wasOpened = State != DialogState.WaitingForOpen;
        base.OnClose(immediate);
        foreach (var other in m_objectsToHide) other.Open(LocalContext);
        if (m_closeButton != null) m_closeButton.SetClickCallback(null);
        else if (wasOpened) GiveBarsBack();
    }

    /// <summary>The callback runs first; if it returns false, the dialog stays open.</summary>
    public void EnableBackButton(UiButton.CbClick? callback, bool useBackImage)
    {
        if (!m_useTopBarCloseButton) return;
        (m_backButtonCallback, m_usesBackImage) = (callback, useBackImage);
        if (!IsOpen || TopBar is not { } bar) return;
        if (NeverLeadsBack) bar.EnableButton(Hud.UiTopBar.ButtonMode.Close, OnBtBack);
        else if (callback != null && useBackImage) bar.EnableButton(Hud.UiTopBar.ButtonMode.Back, OnBtBack);
        else bar.EnableButton(OnBtBack);
    }

    /// <summary>Leaves the dialog, unless its back callback objects.</summary>
    public bool OnBtBack(UiButton button)
    {
        if (m_backButtonCallback?.Invoke(button) == false) return true;
        return Ingame?.DialogManager?.GoBack() ?? false;
    }

    protected override void OnWake()
    {
        if (m_currentActionButtons == null) SetActionButtons(m_defaultButtons);
        if (UiView.Data?.FeatureFlagDataProvider is { FeatureFlagsInitialized: true } flags && !flags.IsCraftingEnabled())
            m_defaultTopBarResources.Remove(UiResourceType.CraftingTome);
        base.OnWake();
    }

    void GiveBarsBack()
    {
        if (m_useTopBarCloseButton) TopBar?.DisableButton(null);
        if (m_hideTopBar) TopBar?.SetActive(true);
        if (m_hideBottomBar) Ingame?.BottomBar?.SetActive(true);
    }
}
