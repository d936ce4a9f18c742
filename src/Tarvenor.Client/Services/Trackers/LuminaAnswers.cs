/*
 * Turns usage events into single lines of text. Each public method picks an event name and its
 * attributes and passes them to the private Log, which joins them and hands the line to
 * ErrorTracking. With no tracker installed, the line is dropped there. The reasons for login
 * errors and chat events come from arrays that run parallel to their enumerations, while those for
 * logouts come from a switch.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net.Push;

namespace Tarvenor.Services.Trackers;

/// <summary>Usage events. They are not sent to any analytics service, but become breadcrumbs in `ErrorLog`.
/// Thread-safe.</summary>
public static class LuminaAnswers
{
    /// <summary>
    /// The numeric values select the text in s_loginErrors, so a new value needs its text at the
    /// same position there.
    /// </summary>
    public enum LoginErrorType { CredentialsInvalid, SocialLoginNotFound, GameDataInvalid, NoConnectionToGameServer, Retry, Banned }
    public enum LogoutType { GiveUp, ReconnectThreshold, ConnectionLost, StaticDataChanged }
    /// <summary>
    /// The value's name is itself the event name, so renaming it changes the logged line.
    /// </summary>
    public enum ExceptionCausedByType { MarchCreation }

    /// <summary>
    /// Runs parallel to s_chatEvents in the same way: ChatDialogOpened is 4 and selects "Dialog
    /// Opened".
    /// </summary>
    public enum ChatLogType
    {
        ChatWindowSwipedOpen, ChatWindowSwipedClosed, ChatWindowTabbedOpen, ChatWindowTabbedClosed, ChatDialogOpened, ChatDialogClosed, ChatMessageSent,
    }

    const string REASON = "Reason", ERROR_CODE = "Error Code", ERROR_MESSAGE = "Error Message", TUTORIAL_BLOCK = "Tutorial Block_";

    /// <summary>Indexed by the enumeration's values.</summary>
    static readonly string[]
        s_loginErrors = ["Credentials Invalid", "Social Login Not Found", "Gamedata Invalid", "No connection to Gameserver", "Retry", "Banned"],
        s_chatEvents =
        [
            "Window Swiped Fully Open", "Window Swiped Fully Closed", "Window Tabbed Open",
            "Window Tabbed Close", "Dialog Opened", "Dialog Closed", "Message Sent",
        ];

    /// <summary>
    /// Read anew for each event, and 0 while no preferences instance exists.
    /// </summary>
    static (string, object) RatedCount => ("Rated count", ContextSingletons.TvPlayerPrefsInstance?.RatingCancelledCount ?? 0);

    /// <summary>
    /// SocialLoginNotFound is 1 and gives "Login Error, Reason: Social Login Not Found". If there
    /// is no text for a value, the event is still logged, but without a reason.
    /// </summary>
    public static void LogLoginError(LoginErrorType type) =>
        Log("Login Error", s_loginErrors.TryGet((int)type) is { Length: > 0 } reason ? [(REASON, reason)] : []);

    /// <summary>A logout because of new static data is not logged.</summary>
    public static void LogLogout(LogoutType type, GiveUpState state)
    {
        // The state matters only for GiveUp. GiveUp with a state not listed here ends in null,
        // just like StaticDataChanged, and nothing is logged.
        string? reason = (type, state) switch
        {
            (LogoutType.GiveUp, GiveUpState.Login) => "GiveUp Login",
            (LogoutType.GiveUp, GiveUpState.ApplicationResume) => "GiveUp Application Resume",
            (LogoutType.GiveUp, GiveUpState.InGame) => "GiveUp InGame",
            (LogoutType.ReconnectThreshold, _) => "Reconnect Threshold",
            (LogoutType.ConnectionLost, _) => "Connection Lost",
            _ => null,
        };
        if (reason != null) Log("Logout", (REASON, reason));
    }

    public static void LogChat(ChatLogType type)
    {
        // Unlike a login error, a chat event without a text is skipped, because its name alone
        // would not tell what happened.
        if (s_chatEvents.TryGet((int)type) is { Length: > 0 } reason) Log("Chat", (REASON, reason));
    }

    /// <summary>Omits the query, which contains the device id and so identifies the account.</summary>
    public static void LogDelayedResponse(string url) => Log("Waiting for delayed response", (REASON, url.Split('?')[0]));
    public static void LogMasterServerLoginError(string error) => Log("Master Server Login Error", (ERROR_MESSAGE, error));
    public static void LogWebsocketError(int code, string message) => Log("Websocket connection error", (ERROR_CODE, code), (ERROR_MESSAGE, message));
    public static void LogWebSocketClosed(int code, string message) => Log("Websocket connection closed", (ERROR_CODE, code), (ERROR_MESSAGE, message));
    /// <summary>
    /// Group and code are joined into one attribute: group 3, code 12 and the message "No gold"
    /// give `Error Code: 3-12:"No gold"`.
    /// </summary>
    public static void LogBackendError(int group, int code, string message) => Log("Backend Game Error", (ERROR_CODE, $"{group}-{code}:\"{message}\""));
    public static void LogInvalidCertificate(string module) => Log("Certificate Invalid", ("Module", module));
    public static void LogGoogleSignInFailed(int code) => Log("Google Sign-In Failed", (ERROR_CODE, code));

    public static void LogAssetLoaderLoadingError(string path, string bundle) => Log("Asset-Loader Error", ("Asset Path", path), ("Asset Bundle", bundle));
    public static void LogAssetSetupError(string message) => Log("Asset-Setup Error", ("Custom Message", message));
    /// <summary>
    /// The stack trace is null for an exception that was never thrown, hence the empty text.
    /// </summary>
    public static void LogException(ExceptionCausedByType cause, Exception e) =>
        Log(cause.ToString(), ("Message", e.Message), ("Stacktrace", e.StackTrace ?? ""));

    /// <summary>
    /// The block is part of the event name and the step is an attribute: block "5" and step "2"
    /// give "Tutorial Block_5, Tutorialstep finished: 2".
    /// </summary>
    public static void LogTutorialStepFinished(string blockId, string stepId) => Log(TUTORIAL_BLOCK + blockId, ("Tutorialstep finished", stepId));
    public static void LogTutorialStepFailed(string blockId, string stepId) => Log(TUTORIAL_BLOCK + blockId, ("Tutorialstep failed", stepId));
    public static void LogTutorialFoundValidMapTarget(string reason) => Log("Tutorial Found Valid Map Target", (REASON, reason));

    /// <summary>
    /// Records the state of all six settings, not just the one that changed.
    /// </summary>
    public static void LogOptionsChanges(bool sound, bool music, bool shadows, bool highQuality, bool notifications, bool saveBattery) =>
        Log("Change settings", Switch("Sound", sound), Switch("Music", music), Switch("Shadows", shadows), Switch("HD", highQuality),
            Switch("Notifications", notifications), Switch("SaveBattery", saveBattery));

    public static void LogAffairsViewTab(string tab) => Log("Affairs view tab", ("Tab Name", tab));
    public static void LogAllianceViewMembers() => Log("Alliance view members");
    public static void LogShowLeaderboards() => Log("Show Leaderboards");
    public static void LogPlayerProfileOpened(bool own) => Log("Player Profile Opened", ("Target", own ? "own" : "other"));
    public static void LogCancelledRating() => Log("Rating cancelled", RatedCount);
    public static void LogSuccessRating(int stars) => Log("Rating done", RatedCount, ("Stars count", stars));
    public static void LogDailyLoginRewardsOpened() => Log("Daily Login Rewards Opened");
    public static void LogDailyLoginRewardClaimed(int day) => Log("Daily Login Rewards Claimed", ("Day", day));

    static (string, object) Switch(string name, bool on) => (name, on ? "enabled" : "disabled");

    static void Log(string name, params ReadOnlySpan<(string Key, object Value)> attributes)
    {
        // The result reads "Websocket connection error, Error Code: 1006, Error Message: closed",
        // or is just the name when there are no attributes. It goes to ErrorTracking.Log and not
        // to LogFormat, because braces in a message or a path would be taken for placeholders.
        string text = name;
        foreach (var (key, value) in attributes) text += $", {key}: {value}";
        ErrorTracking.Log(text);
    }
}
