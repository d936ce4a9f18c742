using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Dialogs;

/// An overlay that arranges the bars above and below it while it is open.
public partial class UiDialog : UiOverlay
{
    UiButton.CbClick? m_backButtonCallback;

    /// They go while this is open.
    [Authored] public UiOpenCloseAnimator[] m_objectsToHide = [];
    /// Its own way out. With one, the bars are left as they are when it closes.
    [Authored] public UiButton? m_closeButton;
    /// The way out is the one in the top bar.
    [Authored] public bool m_useTopBarCloseButton;
    [Authored] public bool m_hideTopBar;
    [Authored] public bool m_hideBottomBar;

    /// Its way out ends in the city, whatever was open before: the top bar must not promise a way back.
    public bool NeverLeadsBack { get; set; }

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
        else EnableBackButton(m_backButtonCallback, useBackImage: false);
        if (m_hideTopBar) TopBar?.SetActive(false);
        else UpdateTopBar();
        if (m_hideBottomBar) Ingame?.BottomBar?.SetActive(false);
        else UpdateActionBar();
    }

    public override void OnClose(bool immediate)
    {
        bool wasOpened = State != DialogState.WaitingForOpen;
        base.OnClose(immediate);
        foreach (var other in m_objectsToHide) other.Open(LocalContext);
        if (m_closeButton != null) m_closeButton.SetClickCallback(null);
        else if (wasOpened) GiveBarsBack();
    }

    /// The callback is asked first; if it answers false, the dialog stays.
    public void EnableBackButton(UiButton.CbClick? callback, bool useBackImage)
    {
        if (!m_useTopBarCloseButton) return;
        m_backButtonCallback = callback;
        if (!IsOpen || TopBar is not { } bar) return;
        if (NeverLeadsBack) bar.EnableButton(Hud.UiTopBar.ButtonMode.Close, OnBtBack);
        else if (callback != null && useBackImage) bar.EnableButton(Hud.UiTopBar.ButtonMode.Back, OnBtBack);
        else bar.EnableButton(OnBtBack);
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

    bool OnBtBack(UiButton button)
    {
        if (m_backButtonCallback?.Invoke(button) == false) return true;
        return Ingame?.DialogManager?.GoBack() ?? false;
    }
}
