/*
 * Logs the URL of a request only when its wait begins, but passes both values of the flag to the
 * loading indicator, so the same command shows and hides it.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.Gateways;

/// <summary>Shows that a request takes long.</summary>
public sealed class GatewayWaitingForResponseCommand : Command
{
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }
    [Inject] public bool IsWaiting { get; set; }
    [Inject] public string Url { get; set; }

    public override void Execute()
    {
        if (IsWaiting) LuminaAnswers.LogDelayedResponse(Url);
        ShowLoadingIndicatorSignal.Dispatch(IsWaiting, IndicatorHandleType.WaitingForResponse);
    }
}
