namespace Tarvenor.Net;

/// A request waits for its answer for longer than usual, or does so no more.
public readonly record struct GatewayRequestWaitingData(bool IsWaiting, string Url);
