using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.StartupData;
using Tarvenor.Net;

namespace Tarvenor.Frame.Gateways;

/// Tries again in silence where that can help, and ends the login where it did not.
public sealed class GatewayRequestFailedCommand : Command
{
    const string SESSION_CLOSED_ERROR = "Session closed";
    const int REDIRECT = 302, FIRST_HTTP_ERROR = 400;

    [Inject] public GatewayRequestFailedData GatewayRequestFailedData { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public IStartupDataService StartupDataService { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public SilentLogin SilentLogin { get; set; }

    public override void Execute()
    {
        if (!LoginModel.IsLoggedIn) return;
        var failed = GatewayRequestFailedData;
        if (failed.ErrorCode is REDIRECT or >= FIRST_HTTP_ERROR) LogInAgain(failed.Url);
        else if (failed.Url.Contains("/current")) AskForStateAgain();
        else if (failed.Url.Length == 0 && failed.Error.Contains(SESSION_CLOSED_ERROR, StringComparison.OrdinalIgnoreCase)) SilentLogin.Start();
    }

    void LogInAgain(string url)
    {
        if (url.Contains("/login")) LoginModel.FailedLoginAttempts++;
        if (LoginModel.FailedLoginAttempts >= GameConfig.MAX_LOGIN_ATTEMPTS) LogoutPlayerSignal.Dispatch();
        else SilentLogin.Start();
    }

    void AskForStateAgain()
    {
        if (++StartupDataModel.FailedGetDynamicDataAttempts >= GameConfig.MAX_LOGIN_ATTEMPTS) LogoutPlayerSignal.Dispatch();
        else StartupDataService.Current();
    }
}
