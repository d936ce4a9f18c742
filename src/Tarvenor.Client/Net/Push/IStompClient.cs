using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Push;

/// A client for one STOMP connection. Its messages are passed to the gateway like responses.
public interface IStompClient : IResponder
{
    event Action? OnMessage;
    event Action? OnHeartbeat;
    event Action? OnConnected;
    event Action? OnDisconnected;

    ICommunicationChannel CommunicationChannel { get; }
    bool IsConnected { get; }

    /// If the channel is closed, connects once it is open.
    void Connect(ConnectionData connectionData);
    void Disconnect();
    /// Subscribes to each destination only once per connection.
    void Subscribe(string destination);
    void Send(string destination, byte[] body);
    void Send(string destination, string text);
    void Heartbeat();
    /// Queues received messages until `ResumeIncoming` is called.
    void PauseIncoming();
    void ResumeIncoming();
}
