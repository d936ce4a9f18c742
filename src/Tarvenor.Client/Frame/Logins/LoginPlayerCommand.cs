using Tarvenor.Frame.Application;
using Tarvenor.Net;

namespace Tarvenor.Frame.Logins;

/// <summary>Logs in to the game server that the master server has named.</summary>
public sealed class LoginPlayerCommand : Command
{
    [Inject] public LoginData LoginData { get; set; }
    [Inject] public IServerGateway ServerGateway { get; set; }
    [Inject] public ILoginService LoginService { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ResetLoadingIndicatorSignal ResetLoadingIndicatorSignal { get; set; }

    public override void Execute()
    {
        LoginModel.IsLoginInProgress = true;
        LoginModel.HostName = LoginData.hostName;
        LoginModel.UserName = LoginData.userName;
        LoginModel.Password = LoginData.password;
        LoginModel.IsGuest = LoginData.isGuest;
        ServerGateway.GatewayUrl = GatewayUrl(LoginData.hostName);
        ResetLoadingIndicatorSignal.Dispatch();
        LoginService.Login(LoginModel.UserName, LoginModel.Password);
    }

    /// <summary>Servers of this machine and of developers speak without encryption; whether that is allowed decides the connection.</summary>
    internal static string GatewayUrl(string host) => PlainConnections.IsPlainHost(host) ? $"http://{host}" : $"https://{host}";
}
