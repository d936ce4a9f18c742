namespace Tarvenor.Net.Sockets;

/// <summary>A web socket for text messages that can be reopened.</summary>
public interface IWebsocket
{
    SocketStates State { get; }
    bool IsOpened { get; }

    /// <summary>Returns false if the socket is already open.</summary>
    bool Open(Uri endpoint, SocketConfiguration configuration);
    void RegisterCallbacks(IWebsocketCallbacks callbacks);
    void UnregisterCallbacks(IWebsocketCallbacks callbacks);
    /// <param name="sent">Called with whether the text was sent; not called if the socket is not open.</param>
    void SendMessage(string text, Action<bool>? sent = null);
    /// <summary>Sends pending messages before closing. Returns false if the socket was not open.</summary>
    bool Close();
}
