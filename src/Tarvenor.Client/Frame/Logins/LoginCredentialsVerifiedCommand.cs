/*
 * Stores the cookies and version in LoginModel first, then hands the notifications manager its
 * service, and only then asks for the startup data, so listeners of that signal find IsLoggedIn
 * already true.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.RemoteNotifications;
using Tarvenor.Ui.Hud.Supports;

namespace Tarvenor.Frame.Logins;

/// <summary>Opens the session, and asks for the game definitions.</summary>
public sealed class LoginCredentialsVerifiedCommand : Command
{
    [Inject] public LoginCredentialsData LoginCredentialsData { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public IRemoteNotificationsService RemoteNotificationsService { get; set; }
    [Inject] public NotificationsManager NotificationsManager { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public RequestStartupDataSignal RequestStartupDataSignal { get; set; }

    public override void Execute()
    {
        LoginModel.Initialize(LoginCredentialsData.cookie, LoginCredentialsData.apiVersion);
        LoginModel.IsLoginInProgress = false;
        // The second argument is a callback: no support tool coroutine starts here, only when the
        // manager calls it with an address.
        NotificationsManager.Initialize(RemoteNotificationsService,
            address => RoutineRunner.StartCoroutine(UiSupportToolManager.ShowSupportToolDelayed(address)));
        RequestStartupDataSignal.Dispatch();
    }
}
