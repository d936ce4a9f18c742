namespace Tarvenor.Net.Push;

/// A web socket for a single connection. Its events are raised on the main thread.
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

    /// Takes effect with the next `Open`.
    void AddCookie(string key, string value);
    /// Takes effect with the next `Open`.
    void AddHeader(string name, string value);
    void Send(byte[] message);
    void Send(string message);
}
