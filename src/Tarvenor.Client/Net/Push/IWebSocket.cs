namespace Tarvenor.Net.Push;

/// One web socket from its opening to its end. Its events come on the main thread.
public interface IWebSocket
{
    event Action? OnConnected;
    event Action? OnClosed;

    /// What happened, and a status of HTTP, a close code, or −1.
    event Action<string, int>? OnError;
    event Action<string>? OnMessage;
    event Action<byte[]>? OnBinary;

    bool IsConnected { get; }
    void Open();
    void Close();

    /// Goes with the next `Open`.
    void AddCookie(string key, string value);
    void Send(byte[] message);
    void Send(string message);
}
