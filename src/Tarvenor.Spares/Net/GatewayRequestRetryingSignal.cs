namespace Tarvenor.Net;

/// <summary>Raised before a failed request is sent again. No code raises it at present.</summary>
public sealed class GatewayRequestRetryingSignal : Signal<GatewayRequestFailedData>;
