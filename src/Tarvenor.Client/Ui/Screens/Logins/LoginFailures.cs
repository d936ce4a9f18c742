/*
 * Turns a failed login request into the data of an error box: text, severity and what its button
 * leads to. Describe tests for 403 first, then 406, and treats the rest as worth a retry.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;

namespace Tarvenor.Ui.Screens.Logins;

/// What the player reads when a request of the login fails.
static class LoginFailures
{
    const string HEADLINE = "base.errors.headline";
    const int FORBIDDEN = 403, NOT_ACCEPTABLE = 406;

    public static GameErrorSignalData Describe(GatewayRequestFailedData failure, ITvPlayerPrefs prefs)
    {
        // Either linked account is enough to reset the social login instead of the stored
        // credentials.
        bool isSocial = prefs.IsAccountConnectedToGoogle || prefs.IsAccountConnectedToGameCenter;
        if (Is(failure, FORBIDDEN))
            return Box("base.master_errors.CredentialsInvalid", true, isSocial ? GameErrorCallbackType.SocialLoginReset : GameErrorCallbackType.CredentialsReset);
        return Is(failure, NOT_ACCEPTABLE)
            ? Box("base.errors.invalid_gamedata", false, GameErrorCallbackType.AppStore)
            : Box("base.errors.gameserver_login_request", true, GameErrorCallbackType.Retry);
    }

    static GameErrorSignalData Box(string text, bool isFatal, GameErrorCallbackType callback) => new(HEADLINE, text, true, isFatal, "", callback);

    /// <summary>
    /// The code may stand in its own field or only in the message, as in "HTTP 403"; one match is
    /// enough.
    /// </summary>
    static bool Is(GatewayRequestFailedData failure, int code) => failure.ErrorCode == code || failure.Error.Contains($"{code}");
}
