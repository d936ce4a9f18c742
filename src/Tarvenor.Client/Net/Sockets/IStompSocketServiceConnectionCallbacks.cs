/*
 * Tells a listener how the connection to the STOMP server opens, fails, is retried and ends;
 * frames are delivered separately.
 */
namespace Tarvenor.Net.Sockets;

public interface IStompSocketServiceConnectionCallbacks
{
    void OnConnected();
    void OnDisconnected(bool wasClean);
    void OnError(string shortDescription, string detailedInformation, StompSocketServiceErrorLevel level);
    void OnHeartbeatTimeout();
    /// <param name="attempt">Counts from 1.</param>
    void OnConnectionRetryAttempt(int attempt);
    void OnConnectionRetriesFailed();
}
