namespace Tarvenor.Net;

/// A failed request is sent again. Nothing does so yet.
public sealed class GatewayRequestRetryingSignal : Signal<GatewayRequestFailedData>;
