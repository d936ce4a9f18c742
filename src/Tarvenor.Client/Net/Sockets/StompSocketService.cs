/*
 * Drives a connection from Connect to Closed, with State deciding what is sent and accepted.
 * Connect stores the endpoint and headers and opens the socket; once that is open, SendConnect
 * sends the CONNECT frame, and the server's CONNECTED frame starts the heartbeats and allows other
 * frames to be sent. Outgoing frames pass through the outbox, which matches RECEIPT and ERROR
 * answers to their promises. Derived classes get the remaining frames through
 * OnStompFrameReceived, while connection callbacks hear of state changes and of errors that no
 * promise takes.
 */
using Tarvenor.Frame;
using static Tarvenor.Net.Sockets.StompConstants;

namespace Tarvenor.Net.Sockets;

/// <summary>A STOMP 1.2 client over text messages.</summary>
public abstract class StompSocketService : IWebsocketCallbacks
{
    readonly IWebsocket m_socket;
    readonly StompOutbox m_outbox;
    readonly StompHeartBeats m_incomingHeartBeats, m_outgoingHeartBeats;
    readonly List<IStompSocketServiceConnectionCallbacks> m_connectionCallbacks = [];
    /// <summary>
    /// Kept after Connect, because SendConnect reads the headers each time the socket opens, and
    /// StartHeartBeats needs the client's heartbeat offer again.
    /// </summary>
    IReadOnlyList<KeyValuePair<string, string>> m_stompHeaders = [];
    Uri? m_uri;

    protected StompSocketService(IRoutineRunner runner, IWebsocket socket)
    {
        (m_socket, m_outbox) = (socket, new(runner, socket));
        (m_incomingHeartBeats, m_outgoingHeartBeats) = (new(runner), new(runner));
        m_outgoingHeartBeats.OnHeartBeat += SendHeartBeat;
        // A timeout in either direction ends the connection the same way.
        m_outgoingHeartBeats.OnTimeOut += OnHeartbeatTimeout;
        m_incomingHeartBeats.OnTimeOut += OnHeartbeatTimeout;
        socket.RegisterCallbacks(this);
    }

    public StompSocketServiceState State { get; private set; }
    public bool IsConnected => State == StompSocketServiceState.Connected;

    public void RegisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks) => m_connectionCallbacks.Add(callbacks);
    public void UnregisterConnectionCallbacks(IStompSocketServiceConnectionCallbacks callbacks) => m_connectionCallbacks.Remove(callbacks);

    public virtual bool Connect(Uri endpoint, SocketConfiguration configuration, IReadOnlyList<KeyValuePair<string, string>> headers)
    {
        (m_uri, m_stompHeaders) = (endpoint, headers);
        State = StompSocketServiceState.Opening;
        return m_socket.Open(endpoint, configuration);
    }

    /// <summary>Returns false if the connection is already closing or closed.</summary>
    public bool Disconnect(bool withFarewell)
    {
        // None and Opening come before Connected in the enum, so an attempt that is still opening
        // can be cancelled too.
        if (State > StompSocketServiceState.Connected) return false;
        StopHeartBeats();
        // Bypasses the outbox, which would hold the frame until the next game frame, when the
        // socket is already closing. It therefore requests no receipt.
        if (withFarewell) m_socket.SendMessage(new StompMessage(COMMAND_DISCONNECT).ToString());
        CloseSocket();
        return true;
    }

    public IStompMessagePromises SendMessage(IStompMessage frame)
    {
        // CONNECT must pass while State is still Connecting, since only its answer makes
        // IsConnected true. For a refused frame, the connection callbacks get the error and the
        // returned promises are never raised.
        if (IsConnected || frame.Command == COMMAND_CONNECT) return m_outbox.Send(frame);
        OnStompError("not connected error", "trying to send message while socket not connected");
        return new StompMessagePromises();
    }

    public void OnWebsocketOpened()
    {
        State = StompSocketServiceState.Openend;
        SendConnect();
    }

    public void OnWebsocketClosed(bool wasClean)
    {
        // Precedes the change to Closed, because a later heartbeat timeout would set State back to
        // Closing.
        StopHeartBeats();
        m_outbox.Clear();
        State = StompSocketServiceState.Closed;
        Raise(callbacks => callbacks.OnDisconnected(wasClean));
    }

    /// <summary>For a dropped connection, `OnWebsocketClosed` follows.</summary>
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
        // Relies on the enum order: Disconnected, Closing and Closed ignore the text, so a late
        // CONNECTED frame cannot revive a connection that is being closed.
        if (State >= StompSocketServiceState.Disconnected) return;
        m_incomingHeartBeats.Acknowledge();
        // An empty text or a leading line feed is a heartbeat. It has been acknowledged above and
        // holds no frame to parse.
        if (text.Length == 0 || text[0] == '\n') return;
        var frame = StompMessage.FromMessage(text);
        switch (frame.Command)
        {
            case COMMAND_CONNECTED:
                // Must be set before OnConnected is raised, or frames sent from those callbacks
                // would be rejected by SendMessage.
                State = StompSocketServiceState.Connected;
                StartHeartBeats(frame);
                Raise(callbacks => callbacks.OnConnected());
                break;
            case COMMAND_RECEIPT or COMMAND_ERROR:
                if (!m_outbox.Settle(frame)) OnStompError(frame[HEADER_MESSAGE] ?? "", frame.Body);
                break;
            default:
                OnStompFrameReceived(frame);
                break;
        }
    }

    /// <summary>Receives all frames except CONNECTED, RECEIPT and ERROR.</summary>
    protected abstract void OnStompFrameReceived(IStompMessage frame);

    void SendConnect()
    {
        State = StompSocketServiceState.Connecting;
        var frame = new StompMessage(COMMAND_CONNECT);
        // The caller's headers go first, so that the host and heartbeat defaults only fill gaps.
        // "0,0" offers no heartbeats in either direction.
        foreach (var (name, value) in m_stompHeaders) frame.SetHeader(name, value);
        if (!frame.HasHeader(HEADER_HOST)) frame.SetHeader(HEADER_HOST, m_uri!.Host);
        if (!frame.HasHeader(HEADER_HEART_BEAT)) frame.SetHeader(HEADER_HEART_BEAT, "0,0");
        // Only a refusal is handled here, as success arrives as a CONNECTED frame.
        SendMessage(frame).OnError(Refuse);
    }

    void Refuse(IStompMessage answer)
    {
        OnStompError(answer[HEADER_MESSAGE] ?? "", answer.Body);
        CloseSocket();
    }

    void CloseSocket()
    {
        State = StompSocketServiceState.Closing;
        m_socket.Close();
    }

    /// <summary>
    /// Pairs what one side can send with what the other wants. If the client offered "5000,10000"
    /// and the server answers "3000,4000", the outgoing side starts with 5000 and 4000, the
    /// incoming side with 3000 and 10000. The default "0,0" is not in the stored headers, so the
    /// parser then gets null for the client.
    /// </summary>
    void StartHeartBeats(IStompMessage connected)
    {
        var (canSend, wants) = StompHeartBeats.ParseHeartBeats(m_stompHeaders.FirstOrDefault(header => header.Key == HEADER_HEART_BEAT).Value);
        var (serverCanSend, serverWants) = StompHeartBeats.ParseHeartBeats(connected[HEADER_HEART_BEAT]);
        m_outgoingHeartBeats.Start(canSend, serverWants);
        m_incomingHeartBeats.Start(serverCanSend, wants);
    }

    void StopHeartBeats()
    {
        m_incomingHeartBeats.Stop();
        m_outgoingHeartBeats.Stop();
    }

    /// <summary>
    /// Acknowledged when the socket reports on the send, whatever the result, not when the beat is
    /// handed over.
    /// </summary>
    void SendHeartBeat() => m_socket.SendMessage("\n", _ => m_outgoingHeartBeats.Acknowledge());

    void OnHeartbeatTimeout()
    {
        StopHeartBeats();
        // Set before the callbacks run, so a Disconnect called from them returns false and does
        // not close the socket a second time.
        State = StompSocketServiceState.Closing;
        Raise(callbacks => callbacks.OnHeartbeatTimeout());
        m_socket.Close();
    }

    void OnStompError(string shortDescription, string detailedInformation) =>
        Raise(callbacks => callbacks.OnError(shortDescription, detailedInformation, StompSocketServiceErrorLevel.Stomp));

    /// <summary>Iterates over a copy, because callbacks may register or unregister others.</summary>
    void Raise(Action<IStompSocketServiceConnectionCallbacks> action)
    {
        foreach (var callbacks in m_connectionCallbacks.ToArray()) action(callbacks);
    }
}
