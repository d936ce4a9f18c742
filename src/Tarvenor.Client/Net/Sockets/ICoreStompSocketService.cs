namespace Tarvenor.Net.Sockets;

/// <summary>A connection to the socket server, whose frames belong to plugins such as the chat.</summary>
public interface ICoreStompSocketService
{
    StompSocketServiceState State { get; }
    bool IsConnected { get; }

    /// <param name="headers">Headers of the CONNECT frame. "passcode" and "accept-version" are required.</param>
    bool Connect(Uri endpoint, SocketConfiguration configuration, IReadOnlyList<KeyValuePair<string, string>> headers);
    /// <summary>Returns false if the connection is already closing or closed.</summary>
    bool Disconnect(bool withFarewell);
    void RegisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks);
    void UnregisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks);

    /// <summary>Returns false if the plugin already has a callback.</summary>
    bool RegisterPluginMessageCallback(string plugin, IStompSocketServiceMessageCallback callback);
    bool UnregisterPluginMessageCallback(string plugin);
    IStompMessagePromises SubscribeToQueue();
    IStompMessagePromises SendMessage(IStompMessage frame);
}
