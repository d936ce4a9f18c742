/*
 * Translates a failed login request into a reason for the tracker and the data of an error box.
 * Describe tries its cases from top to bottom and the first match wins; whatever matches none
 * counts as a lost connection with a retry. UiLoginMediator logs the reason and dispatches the
 * box.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;
using static Tarvenor.Services.Trackers.LuminaAnswers;

namespace Tarvenor.Ui.Screens.Logins;

/// <summary>What the player reads when a request of the login fails.</summary>
static class LoginFailures
{
    const string HEADLINE = "base.errors.headline", INVALID = "base.master_errors.CredentialsInvalid";
    const int FORBIDDEN = 403, NOT_ACCEPTABLE = 406;

    public static (LoginErrorType Reason, GameErrorSignalData Box) Describe(GatewayRequestFailedData failure, ITvPlayerPrefs prefs)
    {
        bool isSocial = prefs.IsAccountConnectedToGoogle || prefs.IsAccountConnectedToGameCenter;
        // Has to stand before the plain 403 case, which would match as well and reset the
        // credentials instead of the social login.
        if (Is(failure, FORBIDDEN) && isSocial) return (LoginErrorType.SocialLoginNotFound, Box(INVALID, true, GameErrorCallbackType.SocialLoginReset));
        if (Is(failure, FORBIDDEN)) return (LoginErrorType.CredentialsInvalid, Box(INVALID, true, GameErrorCallbackType.CredentialsReset));
        if (Is(failure, NOT_ACCEPTABLE)) return (LoginErrorType.GameDataInvalid, Box("base.errors.invalid_gamedata", false, GameErrorCallbackType.AppStore));
        return (LoginErrorType.NoConnectionToGameServer, Box("base.errors.gameserver_login_request", true, GameErrorCallbackType.Retry));
    }

    static GameErrorSignalData Box(string text, bool isFatal, GameErrorCallbackType callback) => new(HEADLINE, text, true, isFatal, "", callback);

    /// <summary>
    /// The code may come as a number or within the text: an error text "HTTP 403" counts as 403
    /// whatever ErrorCode says.
    /// </summary>
    static bool Is(GatewayRequestFailedData failure, int code) => failure.ErrorCode == code || failure.Error.Contains($"{code}");
}
