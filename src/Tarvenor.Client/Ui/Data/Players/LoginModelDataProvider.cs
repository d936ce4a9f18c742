/*
 * Passes on the user name from the login model at each call, keeping no copy.
 */
using Tarvenor.Frame.Logins;

namespace Tarvenor.Ui.Data.Players;

/// <summary>Reads who is logged in.</summary>
public sealed class LoginModelDataProvider : ILoginModelDataProvider
{
    [Inject] public LoginModel LoginModel { get; set; }

    public string GetUserName() => LoginModel.UserName;
}
