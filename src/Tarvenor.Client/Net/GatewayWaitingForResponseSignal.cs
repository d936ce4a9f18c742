namespace Tarvenor.Net;

/// <summary>Raised when a response is overdue, and again when it has arrived. The values are the new state and the request's URL.</summary>
public sealed class GatewayWaitingForResponseSignal : Signal<bool, string>;
