/*
 * Connects UiLogin with the login services and the stored credentials. OnRegister attaches the
 * listeners and then takes one of three ways: only progress for a player who is logged in, a
 * switch to a chosen world, or a silent login through the master server. RetrySignal and the
 * notice about a missing connection lead to OnRetryLogin, whose countdown ends in
 * PerformMasterLogin again. Delayed steps share m_delayedCall, so a new one replaces the one
 * before. The button of the dialog takes its own way through OnBtLogin.
 */
using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Master;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;
using Tarvenor.Net.Http;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Logins;

/// <summary>Logs the player in without a word, and says so when that does not work. During a change of scene it only shows the progress.</summary>
public sealed class UiLoginMediator : UiMediator<UiLoginMediator, UiLogin>
{
    const float WAIT_FOR_SECONDS_UNTIL_RECONNECT_ATTEMPT = 10, SECONDS_BETWEEN_LOOKS = 1;

    /// <summary>
    /// Either the notice that closes itself or the countdown to the next attempt. It is set only in
    /// Later, so no two of them wait at the same time.
    /// </summary>
    Routine? m_delayedCall;
    /// <summary>
    /// Set with a failure on the first login, and cleared in OnGoingIn, which has a box to close
    /// only in that case.
    /// </summary>
    bool m_hasShownFailure;
    /// <summary>True if the last countdown ended early.</summary>
    bool m_hasHurried;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public RequestLoginSignal RequestLoginSignal { get; set; }
    [Inject] public ResponseLoginFailedSignal ResponseLoginFailedSignal { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public GatewayRequestFailedSignal GatewayRequestFailedSignal { get; set; }
    [Inject] public RetrySignal RetrySignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public LoadingAssetBundlesProgressSignal LoadingAssetBundlesProgressSignal { get; set; }
    [Inject] public SceneLoadingProgressSignal SceneLoadingProgressSignal { get; set; }
    [Inject] public ConnectivityChangedSignal ConnectivityChangedSignal { get; set; }
    [Inject] public ResetLoadingIndicatorSignal ResetLoadingIndicatorSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public IMasterService MasterService { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public ICoreNetworkHttp Http { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        ResponseLoginFailedSignal.AddListener(OnLoginFailed);
        GatewayRequestFailedSignal.AddListener(OnRequestFailed);
        LoadingAssetBundlesProgressSignal.AddListener(View.SetAssetBundleLoadingProgress);
        SceneLoadingProgressSignal.AddListener(View.SetLoadingProgress);
        ConnectivityChangedSignal.AddListener(UpdateLoginButton);
        RetrySignal.AddListener(OnRetryLogin);
        SwitchSceneSignal.AddListener(OnGoingIn);
        ((Button)View.m_okButton.Control).Clicked += OnBtLogin;
        View.m_masterToggle.Changed += FillPassword;
        // The listeners above are attached in this case, too, since the progress still has to
        // reach the view.
        if (LoginModel.IsLoggedIn)
        {
            // The change of scene leads to the other side: whoever is on the map now is going to
            // the city.
            View.SetScreenPurpose(ApplicationModel.OnMap ? UiLogin.ScreenPurpose.TransitionToCity : UiLogin.ScreenPurpose.TransitionToMap);
            View.ShowLoadingScreen(animated: false);
            return;
        }
        View.SetScreenPurpose(UiLogin.ScreenPurpose.Login);
        // A switch has begun its own login, so the silent one must not start beside it.
        if (TryToSwitchWorld()) return;
        PerformMasterLogin();
        // The fields are filled while the menu is hidden, so they are ready when a failure brings
        // up the dialog.
        View.InitializeCredentials(TvPlayerPrefs.UserName, TvPlayerPrefs.HostName);
        View.MasterToggleEnabled = TvPlayerPrefs.MasterLogin == 1;
        // Called directly, so the password field is right even if setting the toggle raised no
        // change.
        FillPassword(View.MasterToggleEnabled);
    }

    public override void OnRemove()
    {
        // A waiting attempt would otherwise go on to log in for a screen that has been removed.
        StopCoroutine(m_delayedCall);
        ResponseLoginFailedSignal.RemoveListener(OnLoginFailed);
        GatewayRequestFailedSignal.RemoveListener(OnRequestFailed);
        LoadingAssetBundlesProgressSignal.RemoveListener(View.SetAssetBundleLoadingProgress);
        SceneLoadingProgressSignal.RemoveListener(View.SetLoadingProgress);
        ConnectivityChangedSignal.RemoveListener(UpdateLoginButton);
        RetrySignal.RemoveListener(OnRetryLogin);
        SwitchSceneSignal.RemoveListener(OnGoingIn);
        base.OnRemove();
    }

    /// <summary>Tells the player that the game has been shut down. The message reopens after each click, because the game can no longer be played.</summary>
    public void ShowSunsetScreen() => Ingame!.MessageBoxManager!.ShowSunsetMessageInfo(
        "base.errors.SunsetMessageHeadline", "base.errors.SunsetMessage", "base.errors.SunsetButtonMessage", _ =>
        {
            Device.OpenWeb(ClientSettings.Current.SupportUrl);
            ShowSunsetScreen();
            return true;
        });

    /// <summary>The player has chosen another world just before the game started anew.</summary>
    bool TryToSwitchWorld()
    {
        string world = TvPlayerPrefs.HostToConnect;
        if (world.Length == 0) return false;
        // Cleared before the attempt, so the next start goes the usual way, even if this one
        // fails.
        TvPlayerPrefs.HostToConnect = "";
        MasterService.Play(TvPlayerPrefs.UserName, TvPlayerPrefs.EncodedPassword, passwordNotEncoded: false, $"{world}.{ClientSettings.Current.ServerDomain}");
        View.ShowLoadingScreen(animated: true);
        return true;
    }

    void PerformMasterLogin()
    {
        View.ShowLoadingScreen(animated: false);
        if (!ApplicationModel.IsInternetReachable)
        {
            Ingame!.MessageBoxManager!.ShowInfo("base.errors.headline", "base.errors.no_internet_connection", OnConfirmNoInternet);
            // The box and the timer compete. A click calls OnRetryLogin, whose countdown replaces
            // this routine; without a click the routine closes the box and does the same.
            Later(CloseNotice());
            return;
        }
        ApplicationModel.ApplicationStatus = ApplicationModel.ApplicationStatusType.Login;
        // Stored credentials count only when both name and password are there; with one missing,
        // DirectPlay logs in without them.
        if (TvPlayerPrefs.UserName.Length > 0 && TvPlayerPrefs.EncodedPassword.Length > 0)
            MasterService.Play(TvPlayerPrefs.UserName, TvPlayerPrefs.EncodedPassword, passwordNotEncoded: false, "");
        else MasterService.DirectPlay("");
    }

    bool OnConfirmNoInternet(UiMessageBox box)
    {
        OnRetryLogin();
        return true;
    }

    /// <summary>The next attempt needs nobody who closes the box.</summary>
    IEnumerator CloseNotice()
    {
        yield return new WaitSeconds(GameErrorCommand.READING_TIME);
        Ingame!.MessageBoxManager!.Close();
        OnRetryLogin();
    }

    void Later(IEnumerator call)
    {
        // CloseNotice gets here through its own last line and so stops itself. Keep that call
        // last, and put no further step behind it.
        StopCoroutine(m_delayedCall);
        m_delayedCall = StartCoroutine(call);
    }

    void OnRetryLogin()
    {
        // The routine decides when to try again; the view only counts down beside it, from the
        // same number of seconds.
        Later(LogInLater());
        View.ShowLoginCountdown(WAIT_FOR_SECONDS_UNTIL_RECONNECT_ATTEMPT);
    }

    /// <summary>The countdown ends early once the server can be reached.
    /// If the login fails again, the next one runs to its end, to spare a server in trouble.</summary>
    IEnumerator LogInLater()
    {
        bool isAsking = false, isThere = false;
        // Runs at most 10 rounds of one second and sees an answer only between them: one that
        // comes after 2.5 seconds ends the wait at about 3.
        for (float waited = 0; waited < WAIT_FOR_SECONDS_UNTIL_RECONNECT_ATTEMPT && !isThere; waited += SECONDS_BETWEEN_LOOKS)
        {
            // Only one request is under way at a time, so a slow answer delays the next look.
            // After a hurried countdown there is no look at all.
            if (!m_hasHurried && !isAsking) Look();
            yield return new WaitSeconds(SECONDS_BETWEEN_LOOKS);
        }
        // A countdown without looks ends with false here, so the one after it may hurry again.
        m_hasHurried = isThere;
        PerformMasterLogin();

        void Look()
        {
            isAsking = true;
            Http.Get<string>(GameConfig.GetMasterServerUrl(), (_, answer) => Note(answer), (_, answer) => Note(answer));
        }

        // Success and failure both end here, because an error status also shows that something
        // answered. A status of 0 or one that belongs to a proxy does not count, and the next
        // round asks again.
        void Note(HttpResponse answer) => (isAsking, isThere) = (false, answer.StatusCode > 0 && !HttpResponseCodes.IsOfProxy(answer.StatusCode));
    }

    /// <summary>
    /// Hides the loading screen and offers the dialog again; the message itself is not shown.
    /// </summary>
    void OnLoginFailed(string message) => View.ShowLogin();

    void OnRequestFailed(GatewayRequestFailedData failure)
    {
        // Failures after the first login are not handled here.
        if (!ApplicationModel.IsFirstLogin) return;
        m_hasShownFailure = true;
        ResetLoadingIndicatorSignal.Dispatch();
        var (reason, box) = LoginFailures.Describe(failure, TvPlayerPrefs);
        LuminaAnswers.LogLoginError(reason);
        GameErrorSignal.Dispatch(box);
    }

    /// <summary>A silent attempt may get in while the box about the one before is still read.</summary>
    void OnGoingIn(string scene)
    {
        if (!m_hasShownFailure) return;
        m_hasShownFailure = false;
        // The login has succeeded, so a waiting attempt must not start another one during the
        // change of scene.
        StopCoroutine(m_delayedCall);
        Ingame!.MessageBoxManager!.Close();
        // The countdown may still be on the screen; the progress takes its place.
        if (!View.IsLoading) View.ShowLoadingScreen(animated: false);
    }

    void OnBtLogin()
    {
        // The dialog is still visible while it fades, so a second click can arrive. Loading is
        // already active by then, and the click is dropped.
        if (View.IsLoading) return;
        string host = View.m_host.Text, userName = View.m_userName.Text, password = View.m_password.Text;
        bool master = View.MasterToggleEnabled;
        // Stored before the request goes out, because a later retry reads its name and password
        // from the prefs and not from the fields.
        Remember(host, userName, password, master);
        if (!master)
        {
            ApplicationModel.ApplicationStatus = ApplicationModel.ApplicationStatusType.Login;
            RequestLoginSignal.Dispatch(new(host, userName, password, isGuest: false));
        }
        else if (userName.Length == 0) MasterService.DirectPlay(host);
        else MasterService.Play(userName, password, passwordNotEncoded: true, host);
        View.ShowLoadingScreen(animated: true);
    }

    void Remember(string host, string userName, string password, bool master)
    {
        TvPlayerPrefs.UserName = userName;
        // The typed text goes into Password for the master server, but unchanged into
        // EncodedPassword for a game server. FillPassword makes the same choice when reading, so
        // each mode gets back what was typed for it.
        if (master) TvPlayerPrefs.Password = password;
        else TvPlayerPrefs.EncodedPassword = password;
        TvPlayerPrefs.HostName = host;
        TvPlayerPrefs.MasterLogin = master ? 1 : 0;
    }

    void FillPassword(bool master) => View.InitializePassword(master ? TvPlayerPrefs.Password : TvPlayerPrefs.EncodedPassword);

    /// <summary>
    /// The argument is ignored; the button follows what the application model says about the
    /// internet.
    /// </summary>
    void UpdateLoginButton(bool connected) => View.SetLoginEnabled(ApplicationModel.IsInternetReachable);
}
