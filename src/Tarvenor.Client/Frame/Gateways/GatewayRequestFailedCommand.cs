using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.StartupData;
using Tarvenor.Net;
using Tarvenor.Net.Push;

namespace Tarvenor.Frame.Gateways;

/// <summary>Tries again in silence where that can help, and ends the login where the player's state does not come.</summary>
public sealed class GatewayRequestFailedCommand : Command
{
    const string SESSION_CLOSED_ERROR = "Session closed";

    /// <summary>Seconds before the last attempt to load the state. A short outage must not end in a logout.</summary>
    const float LAST_ATTEMPT_DELAY = 10;

    // The same object serves every time, so this stays from one failure to the next.
    Alarm? m_lastAttempt;

    [Inject] public GatewayRequestFailedData GatewayRequestFailedData { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public IStartupDataService StartupDataService { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public SilentLogin SilentLogin { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }
    [Inject] public NotificationConnectionManager NotificationConnectionManager { get; set; }

    public override void Execute()
    {
        if (!LoginModel.IsLoggedIn) return;
        var failed = GatewayRequestFailedData;
        if (failed.ErrorCode is HttpResponseCodes.FOUND or >= HttpResponseCodes.BAD_REQUEST)
        {
            // The login screen makes its own attempts.
            if (!ApplicationModel.IsFirstLogin) SilentLogin.Start(isShutOut: HttpResponseCodes.IsOfEndedSession(failed.ErrorCode));
        }
        else if (failed.Url.Contains("/current")) AskForStateAgain();
        else if (failed.Url.Length == 0 && failed.Error.Contains(SESSION_CLOSED_ERROR, StringComparison.OrdinalIgnoreCase))
        {
            if (!NotificationConnectionManager.IsOfEarlierSession) SilentLogin.Start();
        }
    }

    /// <summary>At the first login the login screen shows the failure and tries again later.
    /// A logout would wipe that away, and come back here at once.</summary>
    void AskForStateAgain()
    {
        var (model, service) = (StartupDataModel, StartupDataService);
        // Each order that gets lost asks for the state, too. Only the planned attempt decides.
        if (model.FailedGetDynamicDataAttempts == GameConfig.MAX_LOGIN_ATTEMPTS - 1 && m_lastAttempt is { IsSet: true }) return;
        int failures = ++model.FailedGetDynamicDataAttempts;
        if (failures == 1) service.Current();
        else if (failures < GameConfig.MAX_LOGIN_ATTEMPTS) (m_lastAttempt ??= new(RoutineRunner)).Set(LAST_ATTEMPT_DELAY, AskUnlessAnswered);
        else if (!ApplicationModel.IsFirstLogin) SessionEnd.GiveUp("the player's state does not come");

        void AskUnlessAnswered()
        {
            if (model.FailedGetDynamicDataAttempts == failures) service.Current();
        }
    }
}
