namespace Tarvenor.Net.Push;

/// <summary>A web socket for a single connection. Its events are raised on the main thread.</summary>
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

    /// <summary>Takes effect with the next `Open`.</summary>
    void AddCookie(string key, string value);
    /// <summary>Takes effect with the next `Open`.</summary>
    void AddHeader(string name, string value);
    void Send(byte[] message);
    void Send(string message);
}
