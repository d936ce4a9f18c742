namespace Tarvenor.Net;

/// <summary>Whether the response to a request is overdue.</summary>
public readonly record struct GatewayRequestWaitingData(bool IsWaiting, string Url);
