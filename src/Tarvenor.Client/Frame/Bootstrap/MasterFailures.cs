/*
 * Turns a failed master server request into the data of an error dialog. Describe first lets Way
 * choose the button's action and whether the error is fatal, then looks up a text key for the
 * error. A ban with details goes on to Banned, and a missing answer from a named server gets that
 * server's address added. Texts composed here pass through Finished, which marks them as already
 * localized; the others remain keys.
 */
using System.Globalization;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Master;
using Tarvenor.Frame.Prefs;
using Tarvenor.Net;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Frame.Bootstrap;

/// <summary>What the player reads when the master server refuses, or cannot be reached.</summary>
public static class MasterFailures
{
    const string HEADLINE = "base.errors.error", NO_ANSWER = "base.errors.gameserver_login_request";

    public static GameErrorSignalData Describe(GatewayRequestFailedData failure, ITvPlayerPrefs prefs)
    {
        var (callback, isFatal) = Way(failure.Error, prefs);
        var shown = new GameErrorSignalData(HEADLINE, GetErrorLocaKey(failure.Error), true, isFatal, "", callback);
        // Without arguments there is nothing to fill into a ban text, so such a ban keeps the
        // general text found for its error.
        if (failure.Error.Contains(MasterError.ERROR_ACCOUNT_BANNED) && failure.Arguments is { } facts) return Banned(shown, facts);
        string server = ClientSettings.Current.NamedServer;         // perhaps with a typing error
        // Compares keys, not translated texts: an error without a text of its own also arrives
        // here as NO_ANSWER. The address goes on a second line.
        return shown.ErrorText == NO_ANSWER && server.Length > 0 ? Finished(shown, $"{LocalizationManager.GetString(NO_ANSWER)}\n{server}") : shown;
    }

    /// <summary>Errors of the network have no text of their own.</summary>
    static string GetErrorLocaKey(string error)
    {
        string key = $"base.master_errors.{error}";
        return LocalizationManager.KeyExists(key) ? key : NO_ANSWER;
    }

    /// <summary>
    /// The first match wins, so the order of the checks counts. Each looks for a part of the error,
    /// which may hold more than the bare code. Only an outdated client is not fatal.
    /// </summary>
    static (GameErrorCallbackType Callback, bool IsFatal) Way(string error, ITvPlayerPrefs prefs)
    {
        if (error.Contains(MasterError.ERROR_BANNED)) return (GameErrorCallbackType.SupportTool, true);
        if (error.Contains(MasterError.ERROR_ACCOUNT_NOT_FOUND) || error.Contains(MasterError.ERROR_CREDENTIALS_INVALID))
            return (prefs.IsAccountConnectedToGoogle || prefs.IsAccountConnectedToGameCenter
                ? GameErrorCallbackType.SocialLoginReset
                : GameErrorCallbackType.CredentialsReset, true);
        if (error.Contains(MasterError.ERROR_CLIENT_OUTDATED)) return (GameErrorCallbackType.AppStore, false);
        return (GameErrorCallbackType.Retry, true);
    }

    static GameErrorSignalData Banned(GameErrorSignalData shown, Dictionary<string, string> facts)
    {
        // Only a value that parses as true counts; a missing or unreadable one goes on to the
        // reason. The text here stays a key, so Finished is not needed.
        if (bool.TryParse(facts.GetValueOrDefault(MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_BAN_BY_PAYMENT), out bool byPayment) && byPayment)
            return shown with
            {
                ErrorText = GetErrorLocaKey("AccountBannedByPayment"),
                url = facts.GetValueOrDefault(MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_PAYMENT_CANCEL_URL) ?? "",
            };
        string reason = facts.GetValueOrDefault(MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_REASON) ?? "";
        // "3600" gives a ban with an end. "-1" parses but fails the second check, and a missing or
        // unreadable value fails the first, so these get the permanent text.
        bool hasEnd = int.TryParse(facts.GetValueOrDefault(MasterError.ERROR_ACCOUNT_BANNED_PARAMETER_DURATION),
            NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int seconds) && seconds >= 0;
        string text = LocalizationManager.GetString(GetErrorLocaKey(hasEnd ? "AccountBannedWithReason" : "AccountBannedPermWithReason"));
        return Finished(shown, string.Format(CultureInfo.CurrentCulture, text, ForeignText.Clean(reason),
            UiTextTools.FormatRemainingTime(seconds, twoParts: true)));
    }

    /// <summary>
    /// With Localize off the headline is no longer looked up either, so its key has to be
    /// translated here as well.
    /// </summary>
    static GameErrorSignalData Finished(GameErrorSignalData shown, string text) =>
        shown with { ErrorHeadline = LocalizationManager.GetString(HEADLINE), ErrorText = text, Localize = false };
}
