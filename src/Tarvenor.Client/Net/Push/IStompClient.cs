using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Push;

/// The client's side of one STOMP connection. Its messages reach the gateway like answers do.
public interface IStompClient : IResponder
{
    event Action? OnMessage;
    event Action? OnHeartbeat;
    event Action? OnConnected;
    event Action? OnDisconnected;

    ICommunicationChannel CommunicationChannel { get; }
    bool IsConnected { get; }

    /// On a closed channel this waits until it is open.
    void Connect(ConnectionData connectionData);
    void Disconnect();
    /// Once for each destination and connection.
    void Subscribe(string destination);
    void Send(string destination, byte[] body);
    void Send(string destination, string text);
    void Heartbeat();
    /// Messages are kept from now on, until they are wanted.
    void PauseIncoming();
    void ResumeIncoming();
}
