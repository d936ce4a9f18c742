namespace Tarvenor.Net.Sockets;

/// <summary>The settings for opening a socket. Only failed attempts to open it are retried, not dropped connections.</summary>
/// <param name="HandShakeHeaders">HTTP headers of the handshake request.</param>
public sealed record SocketConfiguration(
    int ConnectionRetryAttempts = 0, int ConnectionRetryIntervalInMilliseconds = 0, int ConnectionTimeoutInMilliseconds = 5000,
    IReadOnlyDictionary<string, string>? HandShakeHeaders = null);
