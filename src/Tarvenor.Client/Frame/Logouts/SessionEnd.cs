using Tarvenor.Frame.Application;
using Tarvenor.Net;
using Tarvenor.Net.Push;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Logouts;

/// <summary>Gives up a session that cannot go on. Before the first scene stands, a logout alone would only open the same screen again, without a word, and so
/// on for as long as the cause lasts. So the player is told first.</summary>
public sealed class SessionEnd
{
    bool m_isOver;

    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public GatewayRequestFailedSignal RequestFailedSignal { get; set; }
    [Inject] public GameErrorSignal GameErrorSignal { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    public void GiveUp(LuminaAnswers.LogoutType reason, GiveUpState state)
    {
        if (!ApplicationModel.IsFirstLogin) LuminaAnswers.LogLogout(reason, state);
        GiveUp($"{reason}");
    }

    public void GiveUp(string reason)
    {
        ErrorTracking.Log($"The session has ended: {reason}");
        if (ApplicationModel.IsFirstLogin) RequestFailedSignal.Dispatch(new() { Error = $"The session has ended: {reason}" });
        else if (!ApplicationModel.IsBeforeFirstScene) LogoutPlayerSignal.Dispatch();
        else if (!m_isOver) LogOutSoon();
    }

    /// <summary>The login screen only waits for the scene now.</summary>
    void LogOutSoon()
    {
        m_isOver = true;
        GameErrorSignal.Dispatch(new("base.errors.headline", "base.errors.gameserver_login_request", true, false, "", GameErrorCallbackType.None));
        RoutineRunner.DelayedCall(GameErrorCommand.READING_TIME, LogoutPlayerSignal.Dispatch);
    }
}
