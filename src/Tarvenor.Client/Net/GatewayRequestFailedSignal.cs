namespace Tarvenor.Net;

/// <summary>Raised for a failed request to the game server that its service has not handled.</summary>
public sealed class GatewayRequestFailedSignal : Signal<GatewayRequestFailedData>;
