using Tarvenor.Frame.Logouts;
using Tarvenor.Net.Push;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Gateways;

/// The pushes do not come back: only a new login helps.
public sealed class GiveupReconnectionAttemptCommand : Command
{
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public GiveUpState GiveUpState { get; set; }

    public override void Execute() => SessionEnd.GiveUp(LuminaAnswers.LogoutType.GiveUp, GiveUpState);
}
