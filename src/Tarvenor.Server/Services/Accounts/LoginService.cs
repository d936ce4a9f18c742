/*
 * Checks the submitted name and password against the account book and, on a match, notes the login
 * on the account and for the daily tasks before it answers with the player.
 */
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Activities;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>Authenticates players with the credentials from the master server.</summary>
[GameService("login")]
sealed class LoginService(AccountBook accounts, ActivityBook activities)
{
    const int ACCEPTED = 0, REFUSED = 1;

    [Method("")]
    Answer LogIn(ServiceCall call)
    {
        // A missing form field is checked as an empty string.
        var account = accounts.Check(call.Form.GetValueOrDefault("username", ""), call.Form.GetValueOrDefault("password", ""));
        if (account == null) return new Resp.Login { status = REFUSED };
        accounts.NoteLogin(account);
        activities.NoteLogin(account.Player);
        return new Answer(new Resp.Login { status = ACCEPTED }, account.Player);
    }
}
