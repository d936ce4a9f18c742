namespace Tarvenor.Net.Sockets;

/// A web socket for text that can be opened again and again.
public interface IWebsocket
{
    SocketStates State { get; }
    bool IsOpened { get; }

    /// False if the socket is open already.
    bool Open(Uri endpoint, SocketConfiguration configuration);
    void RegisterCallbacks(IWebsocketCallbacks callbacks);
    void UnregisterCallbacks(IWebsocketCallbacks callbacks);
    /// <param name="sent">Is told whether the text was handed over; never called if the socket is not open.</param>
    void SendMessage(string text, Action<bool>? sent = null);
    /// What was sent before still goes out. False if the socket was not open.
    bool Close();
}
