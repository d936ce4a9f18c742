namespace Tarvenor.Net;

/// Whether the response to a request is overdue.
public readonly record struct GatewayRequestWaitingData(bool IsWaiting, string Url);
