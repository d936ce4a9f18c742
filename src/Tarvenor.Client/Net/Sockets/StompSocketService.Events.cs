/*
 * Turns the socket's events into state changes and notifications for the registered connection
 * callbacks. An opened socket leads to SendConnect; each text received then counts as a sign of
 * life before it is parsed and routed by its command. RECEIPT and ERROR frames settle the promises
 * stored under their receipt id, and frames other than these and CONNECTED go to
 * OnStompFrameReceived. State changes before callbacks are raised, so they see the new value.
 */
using static Tarvenor.Net.Sockets.StompConstants;

namespace Tarvenor.Net.Sockets;

/// Handles the events of the socket.
public abstract partial class StompSocketService
{
    readonly List<IStompSocketServiceConnectionCallbacks> m_connectionCallbacks = [];

    public void RegisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks) => m_connectionCallbacks.Add(callbacks);
    public void UnregisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks) => m_connectionCallbacks.Remove(callbacks);

    public void OnWebsocketOpened()
    {
        State = StompSocketServiceState.Openend;
        SendConnect();
    }

    public void OnWebsocketClosed(bool wasClean)
    {
        // Comes first, because a heartbeat timeout after this point would set State back to
        // Closing.
        StopHeartBeats();
        m_receiptToPromises.Clear();            // nobody will answer them any more
        m_messageQueue.Clear();
        State = StompSocketServiceState.Closed;
        Raise(callbacks => callbacks.OnDisconnected(wasClean));
    }

    /// For a dropped connection, `OnWebsocketClosed` follows.
    public void OnWebsocketError(string exception, string errorMessage) =>
        Raise(callbacks => callbacks.OnError(exception, errorMessage, StompSocketServiceErrorLevel.Socket));

    public void OnWebsocketConnectionRetryAttempt(int attempt) => Raise(callbacks => callbacks.OnConnectionRetryAttempt(attempt));

    public void OnWebsocketConnectionRetriesFailed()
    {
        State = StompSocketServiceState.Closed;
        Raise(callbacks => callbacks.OnConnectionRetriesFailed());
    }

    public void OnWebsocketMessageReceived(string text)
    {
        // Compares by enum order: Disconnected, Closing and Closed drop the text, while
        // Disconnecting still lets it through.
        if (State >= StompSocketServiceState.Disconnected) return;
        m_incomingHeartBeats.Acknowledge();
        if (text.Length == 0 || text[0] == '\n') return;
        var frame = StompMessage.FromMessage(text);
        switch (frame.Command)
        {
            case COMMAND_CONNECTED:
                State = StompSocketServiceState.Connected;
                StartHeartBeats(frame);
                Raise(callbacks => callbacks.OnConnected());
                break;
            case COMMAND_RECEIPT or COMMAND_ERROR:
                Settle(frame);
                break;
            default:
                OnStompFrameReceived(frame);
                break;
        }
    }

    void Settle(IStompMessage answer)
    {
        // Removing the entry lets a receipt id settle only once. An answer without a match, such
        // as a second RECEIPT for the same id, is reported to the connection callbacks instead.
        if (!m_receiptToPromises.Remove(answer[HEADER_RECEIPT_ID] ?? "", out var promises)) OnStompError(answer[HEADER_MESSAGE] ?? "", answer.Body);
        else if (answer.Command == COMMAND_RECEIPT) promises.RaiseSuccess(answer);
        else promises.RaiseError(answer);
    }

    void OnHeartbeatTimeout()
    {
        StopHeartBeats();
        // Set before the callbacks and Close, so that texts still arriving are ignored.
        State = StompSocketServiceState.Closing;
        Raise(callbacks => callbacks.OnHeartbeatTimeout());
        m_socket.Close();
    }

    void OnStompError(string shortDescription, string detailedInformation) =>
        Raise(callbacks => callbacks.OnError(shortDescription, detailedInformation, StompSocketServiceErrorLevel.Stomp));

    /// Iterates over a copy, because callbacks may register or unregister others.
    void Raise(Action<IStompSocketServiceConnectionCallbacks> action)
    {
        foreach (var callbacks in m_connectionCallbacks.ToArray()) action(callbacks);
    }
}
