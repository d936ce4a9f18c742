using Tarvenor.Frame.Logouts;
using Tarvenor.Net.Push;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Gateways;

/// <summary>The pushes do not come back: only a new login helps.</summary>
public sealed class GiveupReconnectionAttemptCommand : Command
{
    [Inject] public SessionEnd SessionEnd { get; set; }
    [Inject] public GiveUpState GiveUpState { get; set; }

    public override void Execute() => SessionEnd.GiveUp(LuminaAnswers.LogoutType.GiveUp, GiveUpState);
}
