using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Accounts;

/// Lets players into the game with what the master server gave them.
[GameService("login")]
sealed class LoginService(AccountBook accounts)
{
    const int ACCEPTED = 0, REFUSED = 1;

    [Method("")]
    Answer LogIn(ServiceCall call)
    {
        var account = accounts.Check(call.Form.GetValueOrDefault("username", ""), call.Form.GetValueOrDefault("password", ""));
        if (account == null) return new Resp.Login { status = REFUSED };
        accounts.NoteLogin(account);
        return new Answer(new Resp.Login { status = ACCEPTED }, account.Player);
    }
}
