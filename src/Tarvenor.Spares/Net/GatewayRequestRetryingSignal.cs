namespace Tarvenor.Net;

/// Raised before a failed request is sent again. No code raises it at present.
public sealed class GatewayRequestRetryingSignal : Signal<GatewayRequestFailedData>;
