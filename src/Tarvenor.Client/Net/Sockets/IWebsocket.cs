namespace Tarvenor.Net.Sockets;

/// A web socket for text messages that can be reopened.
public interface IWebsocket
{
    SocketStates State { get; }
    bool IsOpened { get; }

    /// Returns false if the socket is already open.
    bool Open(Uri endpoint, SocketConfiguration configuration);
    void RegisterCallbacks(IWebsocketCallbacks callbacks);
    void UnregisterCallbacks(IWebsocketCallbacks callbacks);
    /// <param name="sent">Called with whether the text was sent; not called if the socket is not open.</param>
    void SendMessage(string text, Action<bool>? sent = null);
    /// Sends pending messages before closing. Returns false if the socket was not open.
    bool Close();
}
