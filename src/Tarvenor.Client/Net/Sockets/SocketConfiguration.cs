namespace Tarvenor.Net.Sockets;

/// How a socket is opened. Only a failed opening is tried again, not a connection that breaks.
/// <param name="HandShakeHeaders">Sent with the request that opens the socket.</param>
public sealed record SocketConfiguration(
    int ConnectionRetryAttempts = 0, int ConnectionRetryIntervalInMilliseconds = 0, int ConnectionTimeoutInMilliseconds = 5000,
    IReadOnlyDictionary<string, string>? HandShakeHeaders = null);
