using Tarvenor.Frame.Application;
using Tarvenor.Net;
using Tarvenor.Net.Push;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Logouts;

/// Gives up a session that cannot go on. On the way into the game the login screen tells of it and makes the next attempt: a logout would only open the
/// same screen again, without a word, and so on for as long as the cause lasts.
public sealed class SessionEnd
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public GatewayRequestFailedSignal RequestFailedSignal { get; set; }

    public void GiveUp(LuminaAnswers.LogoutType reason, GiveUpState state)
    {
        if (ApplicationModel.IsBeforeFirstScene)
        {
            RequestFailedSignal.Dispatch(new() { Error = $"The session has ended: {reason}" });
            return;
        }
        LuminaAnswers.LogLogout(reason, state);
        LogoutPlayerSignal.Dispatch();
    }
}
