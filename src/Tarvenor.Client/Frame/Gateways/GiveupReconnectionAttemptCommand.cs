using Tarvenor.Frame.Application;
using Tarvenor.Frame.Logouts;
using Tarvenor.Net;
using Tarvenor.Net.Push;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Gateways;

/// The pushes do not come back: only a new login helps. On the way into the game the login screen tells of it and makes the next attempt.
public sealed class GiveupReconnectionAttemptCommand : Command
{
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }
    [Inject] public GatewayRequestFailedSignal RequestFailedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public GiveUpState GiveUpState { get; set; }

    public override void Execute()
    {
        if (ApplicationModel.IsBeforeFirstScene)
        {
            RequestFailedSignal.Dispatch(new() { Error = "There is no push connection" });
            return;
        }
        LuminaAnswers.LogLogout(LuminaAnswers.LogoutType.GiveUp, GiveUpState);
        LogoutPlayerSignal.Dispatch();
    }
}
