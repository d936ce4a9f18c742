using Tarvenor.Frame.Logins;

namespace Tarvenor.Ui.Data.Players;

/// Reads who is logged in.
public sealed class LoginModelDataProvider : ILoginModelDataProvider
{
    [Inject] public LoginModel LoginModel { get; set; }

    public string GetUserName() => LoginModel.UserName;
}
