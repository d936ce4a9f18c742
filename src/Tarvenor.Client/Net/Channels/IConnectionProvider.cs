namespace Tarvenor.Net.Channels;

/// <summary>A transport to a server. Its events are raised on the main thread.</summary>
public interface IConnectionProvider
{
    event ConnectionEstablishedHandler? OnConnected;
    event ConnectionResponseHandler? OnResponse;
    event ConnectionErrorHandler? OnError;
    event ConnectionClosedHandler? OnDisconnected;

    bool IsConnected { get; }

    /// <summary>Returns false if it is already connected or connecting.</summary>
    bool Connect();
    void Disconnect();

    /// <summary>Adds a query parameter to every request.</summary>
    void SetPermanentParameter(string name, string value);

    void Send(string url, Dictionary<string, string> arguments, string contentType, string? authUser, string? authPassword);
    void Send(string url, byte[] data, string contentType, string? authUser, string? authPassword);
    void Send(string url, string message, string contentType, string? authUser, string? authPassword);
}
