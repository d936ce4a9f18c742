using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Push;

/// <summary>A client for one STOMP connection. Its messages are passed to the gateway like responses.</summary>
public interface IStompClient : IResponder
{
    event Action? OnMessage;
    event Action? OnHeartbeat;
    event Action? OnConnected;
    event Action? OnDisconnected;

    ICommunicationChannel CommunicationChannel { get; }
    bool IsConnected { get; }

    /// <summary>If the channel is closed, connects once it is open.</summary>
    void Connect(ConnectionData connectionData);
    void Disconnect();
    /// <summary>Subscribes to each destination only once per connection.</summary>
    void Subscribe(string destination);
    void Send(string destination, byte[] body);
    void Send(string destination, string text);
    void Heartbeat();
    /// <summary>Queues received messages until `ResumeIncoming` is called.</summary>
    void PauseIncoming();
    void ResumeIncoming();
}
