using Tarvenor.Frame.Logouts;

namespace Tarvenor.Frame.Gateways;

/// The pushes do not come back: only a new login helps.
public sealed class GiveupReconnectionAttemptCommand : Command
{
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }

    public override void Execute() => LogoutPlayerSignal.Dispatch();
}
