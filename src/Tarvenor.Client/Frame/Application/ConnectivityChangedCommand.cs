using System.Collections;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net.Push;
using Tarvenor.Services;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Application;

/// <summary>Shows that the connection is gone, and ends the login when it does not come back in time.</summary>
public sealed class ConnectivityChangedCommand : Command
{
    static readonly WaitSeconds m_waitForSeconds = new(15);

    // The same object serves every time, so these stay from one change to the next.
    Routine? m_logoutCall;
    bool m_isWaitingForReconnection;

    [Inject] public ICoroutineService RoutineRunner { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public bool IsFullyConnected { get; set; }

    public override void Execute()
    {
        if (!LoginModel.IsLoggedIn) return;
        ShowLoadingIndicatorSignal.Dispatch(!IsFullyConnected, IndicatorHandleType.Connectivity);
        if (IsFullyConnected)
        {
            m_isWaitingForReconnection = false;
            RoutineRunner.StopCoroutine(m_logoutCall);
            m_logoutCall = null;
        }
        else if (!m_isWaitingForReconnection)
        {
            m_isWaitingForReconnection = true;
            m_logoutCall = RoutineRunner.StartCoroutine(GiveUp(LoginModel, SessionEnd));
        }
    }

    IEnumerator GiveUp(LoginModel loginModel, SessionEnd sessionEnd)
    {
        yield return m_waitForSeconds;
        if (!loginModel.IsLoggedIn) yield break;
        (m_logoutCall, m_isWaitingForReconnection) = (null, false);
        sessionEnd.GiveUp(LuminaAnswers.LogoutType.ConnectionLost, GiveUpState.InGame);
    }
}
