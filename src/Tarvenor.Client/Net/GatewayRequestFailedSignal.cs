namespace Tarvenor.Net;

/// A request to the game server failed, and its service did not deal with it.
public sealed class GatewayRequestFailedSignal : Signal<GatewayRequestFailedData>;
