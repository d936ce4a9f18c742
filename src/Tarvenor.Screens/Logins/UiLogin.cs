/*
 * Switches the first screen between three states: login dialog, countdown and loading.
 * UiLoginMediator calls the Show methods and passes the progress on; SetScreenPurpose only chooses
 * the decoration around them. Both dialogs lie under m_mainMenuOverlay, which loading hides, so
 * ShowMenu has to bring it back before either can be seen. OnFrame drives the fading of that
 * overlay and the shown countdown.
 */
using System.Globalization;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Fields;

namespace Tarvenor.Ui.Screens.Logins;

/// <summary>The first screen: a login, a countdown to the next attempt, or the progress of loading.</summary>
public sealed class UiLogin : UiView
{
    /// <summary>
    /// The numbers are indexes into m_screenSetups, so a new purpose needs a setup at the same
    /// place in the list that LoginScene fills.
    /// </summary>
    public enum ScreenPurpose
    {
        Login = 0,
        TransitionToCity = 1,
        TransitionToMap = 2,
    }

    public const string LOADING_INITIALIZING = "base.ui_login_screen.loading_initializing", LOADING_GAME = "base.ui_login_screen.loading_game";
    public const string TO_CITY = "base.ui_login_screen.to_city", TO_MAP = "base.ui_login_screen.to_map";
    const string RECONNECTION = "base.login.reconnection", DEFAULT_HOST = "localhost";
    const float MENU_FADE_SECONDS = 0.4f;
    /// <summary>
    /// Segment indexes of UiLoadingProgress, in the order of its weights.
    /// </summary>
    const int ASSET_BUNDLES = 0, SCENES = 1;

    [Authored] public SceneObject m_loginDialog, m_waitingDialog;
    [Authored] public ButtonPart m_okButton;
    [Authored] public Toggle m_masterToggle;
    [Authored] public RawImage m_background;
    [Authored] public Dropdown m_hosts;
    [Authored] public InputField m_host, m_userName, m_password;
    [Authored] public Text m_versionText, m_waitingText, m_loadingText, m_progressText;
    [Authored] public CanvasGroup m_mainMenuOverlay;
    [Authored] public SceneObject m_loadingOverlay, m_tarvenorLogo, m_loadingIndicator, m_tip, m_quillmareLogo;
    [Authored] public UiLoadingProgress m_loadingProgress;
    /// <summary>In the order of the purposes.</summary>
    [Authored] public List<ScreenSetup> m_screenSetups = [];

    float m_remainingSeconds;
    /// <summary>
    /// No countdown shows -1, so the first one is sure to write its text.
    /// </summary>
    int m_shownSeconds = -1;
    bool m_menuFades;

    public bool LoginEnabled { get; private set; } = true;
    public bool IsLoading => m_loadingOverlay.ActiveSelf;
    /// <summary>Logs in through the master server, instead of straight at a game server.</summary>
    public bool MasterToggleEnabled { get => m_masterToggle.IsOn; set => m_masterToggle.IsOn = value; }

    public void SetLoginEnabled(bool enabled)
    {
        LoginEnabled = enabled;
        m_okButton.Control.Interactable = enabled;
    }

    public void InitializeCredentials(string userName, string host)
    {
        m_userName.Text = userName;
        m_host.Text = host = host.Length > 0 ? host : DEFAULT_HOST;
        // A host that is not in the list gives -1. The list then keeps its choice, while the text
        // field shows the host all the same.
        int known = m_hosts.Options.ToList().IndexOf(host);
        if (known >= 0) m_hosts.Value = known;
    }

    public void InitializePassword(string password) => m_password.Text = password;

    public void ShowLogin()
    {
        // Applies the current flag to the button again and does not enable it: after HideLogin the
        // button stays locked until SetLoginEnabled(true).
        SetLoginEnabled(LoginEnabled);
        m_loadingOverlay.SetActive(false);
        ShowMenu();
        m_waitingDialog.SetActive(false);
        m_loginDialog.SetActive(true);
        m_userName.Offer();
    }

    public void ShowLoginCountdown(float seconds)
    {
        m_loadingOverlay.SetActive(false);
        ShowMenu();
        m_remainingSeconds = seconds;
        m_loginDialog.SetActive(false);
        m_waitingDialog.SetActive(true);
        // Writes the text at once, so the panel does not wait for the next frame.
        ShowRemainingSeconds();
    }

    public void HideLogin()
    {
        SetLoginEnabled(false);
        m_loadingOverlay.SetActive(false);
        m_mainMenuOverlay.SceneObject.SetActive(false);
    }

    /// <param name="animated">The dialog fades away instead of vanishing.</param>
    public void ShowLoadingScreen(bool animated)
    {
        SetLoginEnabled(LoginEnabled);
        m_loadingOverlay.SetActive(true);
        m_loadingProgress.StartFake();
        m_progressText.Value = LocalizationManager.GetString(LOADING_INITIALIZING);
        // With animation the overlay stays active, and OnFrame fades it out and then switches it
        // off. A ShowMenu in between cancels the fade and restores the full alpha.
        m_menuFades = animated;
        if (!animated) m_mainMenuOverlay.SceneObject.SetActive(false);
    }

    public void SetScreenPurpose(ScreenPurpose purpose)
    {
        var setup = m_screenSetups[(int)purpose];
        m_tarvenorLogo.SetActive(setup.m_showTarvenorLogo);
        m_loadingIndicator.SetActive(setup.m_showLoadingIndicator);
        // A setup that wants a text but has no key hides the line, too, so no empty key is looked
        // up.
        bool hasText = setup.m_showLoadingText && setup.m_loadingTextlocalizationKey.Length > 0;
        m_loadingText.SceneObject.SetActive(hasText);
        if (hasText) m_loadingText.Value = LocalizationManager.GetString(setup.m_loadingTextlocalizationKey);
        m_progressText.SceneObject.SetActive(setup.m_showProgressText);
        m_tip.SetActive(setup.m_showTip);
        m_quillmareLogo.SetActive(setup.m_showQuillmareLogo);
        m_background.UvRect = setup.m_imageUv;
    }

    public void SetAssetBundleLoadingProgress(float progress) => SetProgress(progress, ASSET_BUNDLES);
    public void SetLoadingProgress(float progress) => SetProgress(progress, SCENES);

    public override void PostConstruct()
    {
        m_progressText.Value = "";
        base.PostConstruct();
    }

    protected override void OnWake()
    {
        SetLoginEnabled(LoginEnabled);
        m_loadingOverlay.SetActive(false);
        // The overlay is active, but both dialogs in it are hidden, so the menu stays empty until
        // one of the Show methods is called.
        ShowMenu();
        m_loginDialog.SetActive(false);
        m_waitingDialog.SetActive(false);
        base.OnWake();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_versionText.Value = ApplicationInfo.Version;
        // The list only fills the text field. The login reads its host from there, so a host typed
        // by hand works as well.
        m_hosts.Changed += option => m_host.Text = m_hosts.Options[option];
        // Confirming in a field presses the button itself, so it takes the same way as a click.
        new[] { m_host, m_userName, m_password }.ConfirmWith(((Button)m_okButton.Control).Press);
    }

    protected override void OnFrame()
    {
        if (m_menuFades) FadeMenu();
        // Asks for the whole hierarchy, because the dialog keeps its own active flag when loading
        // hides the overlay above it. The countdown rests while it can't be seen.
        if (!m_waitingDialog.ActiveInHierarchy) return;
        // Stops at 0 and starts nothing. The next attempt is timed by the mediator's own
        // coroutine.
        m_remainingSeconds = MathF.Max(m_remainingSeconds - Time.Delta, 0);
        ShowRemainingSeconds();
    }

    void SetProgress(float progress, int segment)
    {
        // The first report of progress replaces the text about initializing that ShowLoadingScreen
        // has set.
        m_progressText.Value = LocalizationManager.GetString(LOADING_GAME);
        m_loadingProgress.SetProgress(progress, segment);
    }

    void ShowMenu()
    {
        m_menuFades = false;
        m_mainMenuOverlay.Alpha = 1;
        m_mainMenuOverlay.SceneObject.SetActive(true);
    }

    void FadeMenu()
    {
        // The fade takes 0.4 seconds: a frame of 0.02 seconds takes away 0.05, so 20 frames do it.
        m_mainMenuOverlay.Alpha -= Time.Delta / MENU_FADE_SECONDS;
        if (m_mainMenuOverlay.Alpha > 0) return;
        m_menuFades = false;
        m_mainMenuOverlay.SceneObject.SetActive(false);
    }

    void ShowRemainingSeconds()
    {
        // The cast cuts off the fraction: 9.98 shows as 9, and the last second shows as 0.
        int seconds = (int)m_remainingSeconds;
        if (seconds == m_shownSeconds) return;
        m_shownSeconds = seconds;
        m_waitingText.Value = string.Format(CultureInfo.CurrentCulture, LocalizationManager.GetString(RECONNECTION), seconds);
    }
}
