using Tarvenor.Frame.StartupData;

namespace Tarvenor.Frame.Logins;

/// Opens the session, and asks for the game definitions.
public sealed class LoginCredentialsVerifiedCommand : Command
{
    [Inject] public LoginCredentialsData LoginCredentialsData { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public RequestStartupDataSignal RequestStartupDataSignal { get; set; }

    public override void Execute()
    {
        LoginModel.Initialize(LoginCredentialsData.cookie, LoginCredentialsData.apiVersion);
        LoginModel.IsLoginInProgress = false;
        RequestStartupDataSignal.Dispatch();
    }
}
