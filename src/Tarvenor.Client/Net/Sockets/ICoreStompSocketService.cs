namespace Tarvenor.Net.Sockets;

/// A connection to the socket server, whose plugins send and get frames of their own.
public interface ICoreStompSocketService
{
    StompSocketServiceState State { get; }
    bool IsConnected { get; }

    /// <param name="headers">Of the CONNECT frame; "passcode" and "accept-version" are needed.</param>
    bool Connect(Uri endpoint, SocketConfiguration configuration, IReadOnlyList<KeyValuePair<string, string>> headers);
    /// False if the connection is ending already.
    bool Disconnect(bool withFarewell);
    void RegisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks);
    void UnregisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks);

    /// False if the plugin has a listener already.
    bool RegisterPluginMessageCallback(string plugin, IStompSocketServiceMessageCallback callback);
    bool UnregisterPluginMessageCallback(string plugin);
    IStompMessagePromises SubscribeToQueue();
    IStompMessagePromises SendMessage(IStompMessage frame);
}
