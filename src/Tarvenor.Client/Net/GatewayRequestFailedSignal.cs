namespace Tarvenor.Net;

/// Raised for a failed request to the game server that its service has not handled.
public sealed class GatewayRequestFailedSignal : Signal<GatewayRequestFailedData>;
