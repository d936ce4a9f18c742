namespace Tarvenor.Net.Channels;

/// Talks to the network. Its events come on the main thread.
public interface IConnectionProvider
{
    event ConnectionEstablishedHandler? OnConnected;
    event ConnectionResponseHandler? OnResponse;
    event ConnectionErrorHandler? OnError;
    event ConnectionClosedHandler? OnDisconnected;

    bool IsConnected { get; }

    /// False if it does nothing, because it is connected or about to be.
    bool Connect();
    void Disconnect();

    /// Goes with every request.
    void SetPermanentParameter(string name, string value);

    void Send(string url, Dictionary<string, string> arguments, string contentType, string? authUser, string? authPassword);
    void Send(string url, byte[] data, string contentType, string? authUser, string? authPassword);
    void Send(string url, string message, string contentType, string? authUser, string? authPassword);
}
