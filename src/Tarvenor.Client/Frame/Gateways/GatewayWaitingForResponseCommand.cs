using Tarvenor.Frame.Application;

namespace Tarvenor.Frame.Gateways;

/// Shows that a request takes long.
public sealed class GatewayWaitingForResponseCommand : Command
{
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public bool IsWaiting { get; set; }

    public override void Execute() => ShowLoadingIndicatorSignal.Dispatch(IsWaiting, IndicatorHandleType.WaitingForResponse);
}
