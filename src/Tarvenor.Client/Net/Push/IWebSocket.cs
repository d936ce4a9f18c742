namespace Tarvenor.Net.Push;

/// One web socket from its opening to its end. Its events come on the main thread.
public interface IWebSocket
{
    event WebSocketConnectedHandler? OnConnected;
    event WebSocketClosedHandler? OnClosed;

    event WebSocketErrorHandler? OnError;
    event WebSocketMessageHandler? OnMessage;
    event WebSocketBinaryHandler? OnBinary;

    bool IsConnected { get; }
    void Open();
    void Close();

    /// Goes with the next `Open`.
    void AddCookie(string key, string value);
    /// Goes with the next `Open`.
    void AddHeader(string name, string value);
    void Send(byte[] message);
    void Send(string message);
}
