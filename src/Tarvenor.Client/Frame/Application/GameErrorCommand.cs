/*
 * Shows one box for a game error and turns the player's answer, or the lack of one, into a
 * RetrySignal. Execute retains the command, picks the buttons by Data.CallbackType and, for Retry,
 * starts an alarm. The button callbacks do their own work and then go through OnRetry; the alarm
 * and an unanswered close end in OnClosed, which also releases the command. The alarm and its flag
 * are fields because Execute and OnClosed share them while the box is open.
 */
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Master;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;
using Tarvenor.Services.Markets;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.States;
using static Tarvenor.Frame.Locales.LocalizationManager;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Frame.Application;

/// <summary>Tells the player what went wrong, and does what the player then chooses.</summary>
public sealed class GameErrorCommand : Command
{
    const string RETRY_BUTTON_TEXT_KEY = "base.payment.button_retry", RESET_BUTTON_TEXT_KEY = "base.login.reset",
        SUPPORT_BUTTON_TEXT_KEY = "base.options.CUSTOMER_SUPPORT";
    const string RESET_CREDENTIALS = "base.master_errors.description_reset_login_credentials",
        RESET_SOCIAL_LOGIN = "base.master_errors.description_reset_social_login";
    const string PICTURE = "symbol/warning";

    /// <summary>Seconds until a box that offers another attempt makes it by itself.</summary>
    public const float READING_TIME = 5;

    /// <summary>
    /// Made at the first Retry error and kept for later runs of the same object. It stays null
    /// while no such error came, hence the null check in OnClosed.
    /// </summary>
    Alarm? m_nextAttempt;
    /// <summary>
    /// Set by the alarm just before it closes the box, so that OnClosed can tell a timed attempt
    /// from a box that was closed without an answer.
    /// </summary>
    bool m_triesItself;

    [Inject] public GameErrorSignalData Data { get; set; }
    [Inject] public RetrySignal RetrySignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public GoogleAccountNotFoundErrorSignal GoogleAccountNotFoundErrorSignal { get; set; }
    [Inject] public GameCenterAccountNotFoundErrorSignal GameCenterAccountNotFoundErrorSignal { get; set; }
    [Inject] public IMasterService MasterService { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    public override void Execute()
    {
        // Leaves before Retain, so without a message box manager there is no box, no retry and
        // nothing to release.
        if (UiScreenManager.Instance?.Ingame.MessageBoxManager is not { } boxes) return;
        Retain();
        Show(boxes);
        boxes.Box.Closed += OnClosed;
        m_triesItself = false;
        if (Data.CallbackType == GameErrorCallbackType.Retry) (m_nextAttempt ??= new(RoutineRunner)).Set(READING_TIME, () =>
        {
            m_triesItself = true;
            boxes.Close();
        });
    }

    void Show(UiMessageBoxManager boxes)
    {
        switch (Data.CallbackType)
        {
            // The guarded case has to stand before the plain one, which would otherwise swallow
            // it. With a url the box offers the web page and a retry, without one only the support
            // page.
            case GameErrorCallbackType.SupportTool when Data.url.Length > 0:
                Show(boxes, SUPPORT_BUTTON_TEXT_KEY, OnOpenUrl, RETRY_BUTTON_TEXT_KEY, OnRetry);
                break;
            case GameErrorCallbackType.SupportTool: Show(boxes, SUPPORT_BUTTON_TEXT_KEY, OnShowSupportTool); break;
            case GameErrorCallbackType.Retry: Show(boxes, RETRY_BUTTON_TEXT_KEY, OnRetry); break;
            case GameErrorCallbackType.AppStore: Show(boxes, "", OnOpenAppStore); break;
            case GameErrorCallbackType.SocialLoginReset: ShowReset(boxes, RESET_SOCIAL_LOGIN, OnResetSocialLogin, GetSocialLoginMessageParameters()); break;
            case GameErrorCallbackType.CredentialsReset: ShowReset(boxes, RESET_CREDENTIALS, OnResetCredentials, null); break;
            default: Show(boxes, "", null); break;
        }
    }

    void Show(UiMessageBoxManager boxes, string button, Callback? callback) =>
        boxes.ShowInfo(Data.ErrorHeadline, Data.ErrorText, ButtonText(button), callback, Data.Localize, picture: PICTURE);

    void Show(UiMessageBoxManager boxes, string button, Callback callback, string button2, Callback callback2) =>
        boxes.ShowInfo(Data.ErrorHeadline, Data.ErrorText, ButtonText(button), ButtonText(button2), callback, callback2, Data.Localize, picture: PICTURE);

    void ShowReset(UiMessageBoxManager boxes, string message, Callback reset, string[]? parameters) => boxes.ShowTwoOptionsWithInlineButtonDialog(
        Data.ErrorHeadline, message, SUPPORT_BUTTON_TEXT_KEY, RETRY_BUTTON_TEXT_KEY, RESET_BUTTON_TEXT_KEY,
        OnShowSupportTool, OnRetry, reset, parameters, picture: PICTURE);

    /// <summary>With finished texts, those of the buttons have to be finished, too.</summary>
    string ButtonText(string key) => Data.Localize || key.Length == 0 ? key : GetString(key);

    /// <summary>Whoever is still on the way into the game must not be left without a next attempt.</summary>
    void OnClosed(bool answered)
    {
        m_nextAttempt?.Cancel();
        bool wouldRetry = Data.CallbackType != GameErrorCallbackType.None;
        // An answered box does not retry here, because its callback has already gone through
        // OnRetry. Example: an AppStore box closed unanswered retries during the login, but not
        // once the login is complete and the dynamic data is there. A None box does not retry in
        // either state, and the alarm retries in both.
        if (m_triesItself || !answered && wouldRetry && !LoginModel.IsLoggedInCompletedAndDynamicDataRecieved) RetrySignal.Dispatch();
        Release();
    }

    bool OnRetry(UiMessageBox box)
    {
        RetrySignal.Dispatch();
        return true;
    }

    bool OnOpenUrl(UiMessageBox box)
    {
        Device.OpenWeb(Data.url);
        return OnRetry(box);
    }

    bool OnShowSupportTool(UiMessageBox box)
    {
        UiScreenManager.Instance?.Ingame.SupportToolManager?.OpenSupportPage();
        return OnRetry(box);
    }

    bool OnOpenAppStore(UiMessageBox box)
    {
        AppRatingService.Start();
        return OnRetry(box);
    }

    /// <summary>
    /// The stored credentials, the configured address and the gateway's own address are all reset
    /// before OnRetry, so that the next attempt does not start with the old ones.
    /// </summary>
    bool OnResetCredentials(UiMessageBox box)
    {
        TvPlayerPrefs.ResetPlayerCredentials();
        GameConfig.ResetMasterServerUrl();
        MasterService.ResetGatewayUrl();
        return OnRetry(box);
    }

    bool OnResetSocialLogin(UiMessageBox box)
    {
        var prefs = TvPlayerPrefs;
        // Both flags are read before the signals go out, because GoogleAccountNotFoundErrorCommand
        // clears the Google data and the return value still needs them.
        bool google = prefs.IsAccountConnectedToGoogle, gameCenter = prefs.IsAccountConnectedToGameCenter;
        if (google) GoogleAccountNotFoundErrorSignal.Dispatch(new(prefs.GoogleAccountId, prefs.GoogleAccountEmail, prefs.GoogleAccountDisplayName));
        if (gameCenter) GameCenterAccountNotFoundErrorSignal.Dispatch(new(prefs.GameCenterAccountId, prefs.GameCenterUserName));
        OnRetry(box);
        return google || gameCenter;
    }

    /// <summary>
    /// With both accounts linked the message names Game Center, while OnResetSocialLogin reports
    /// both. With neither linked there are no parameters.
    /// </summary>
    string[]? GetSocialLoginMessageParameters() =>
        TvPlayerPrefs.IsAccountConnectedToGameCenter ? [GetString("base.login.social_network_gamecenter"), TvPlayerPrefs.GameCenterUserName] :
        TvPlayerPrefs.IsAccountConnectedToGoogle ? [GetString("base.login.social_network_google"), TvPlayerPrefs.GoogleAccountDisplayName] : null;
}
