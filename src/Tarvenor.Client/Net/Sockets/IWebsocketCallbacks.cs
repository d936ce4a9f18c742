namespace Tarvenor.Net.Sockets;

/// <summary>Receives the events of an `IWebsocket`, on the main thread.</summary>
public interface IWebsocketCallbacks
{
    void OnWebsocketOpened();
    void OnWebsocketClosed(bool wasClean);
    void OnWebsocketError(string exception, string errorMessage);
    /// <param name="attempt">Counts from 1.</param>
    void OnWebsocketConnectionRetryAttempt(int attempt);
    void OnWebsocketConnectionRetriesFailed();
    void OnWebsocketMessageReceived(string text);
}
