using System.Collections;
using System.Globalization;
using Tarvenor.Frame;
using static Tarvenor.Net.Sockets.StompConstants;

namespace Tarvenor.Net.Sockets;

/// A STOMP 1.2 client over text messages. Every frame requests a receipt, which resolves the frame's promise.
public abstract partial class StompSocketService : IWebsocketCallbacks
{
    readonly IRoutineRunner m_runner;
    readonly IWebsocket m_socket;
    readonly Dictionary<string, StompMessagePromises> m_receiptToPromises = [];
    readonly Queue<(IStompMessage Frame, StompMessagePromises Promises)> m_messageQueue = [];
    readonly StompHeartBeats m_incomingHeartBeats, m_outgoingHeartBeats;
    IReadOnlyList<KeyValuePair<string, string>> m_stompHeaders = [];
    Uri? m_uri;
    /// Is not reset by a reconnect.
    int m_receiptIdGenerator;
    bool m_isSending;

    protected StompSocketService(IRoutineRunner runner, IWebsocket socket)
    {
        (m_runner, m_socket) = (runner, socket);
        (m_incomingHeartBeats, m_outgoingHeartBeats) = (new(runner), new(runner));
        m_outgoingHeartBeats.OnHeartBeat += SendHeartBeat;
        m_outgoingHeartBeats.OnTimeOut += OnHeartbeatTimeout;
        m_incomingHeartBeats.OnTimeOut += OnHeartbeatTimeout;
        socket.RegisterCallbacks(this);
    }

    public StompSocketServiceState State { get; private set; }
    public bool IsConnected => State == StompSocketServiceState.Connected;

    public virtual bool Connect(Uri endpoint, SocketConfiguration configuration, IReadOnlyList<KeyValuePair<string, string>> headers)
    {
        (m_uri, m_stompHeaders) = (endpoint, headers);
        State = StompSocketServiceState.Opening;
        return m_socket.Open(endpoint, configuration);
    }

    /// Returns false if the connection is already closing or closed.
    public bool Disconnect(bool withFarewell)
    {
        if (State > StompSocketServiceState.Connected) return false;
        StopHeartBeats();
        if (withFarewell) m_socket.SendMessage(new StompMessage(COMMAND_DISCONNECT).ToString());
        CloseSocket();
        return true;
    }

    public IStompMessagePromises SendMessage(IStompMessage frame)
    {
        var promises = new StompMessagePromises();
        if (!IsConnected && frame.Command != COMMAND_CONNECT)
        {
            OnStompError("not connected error", "trying to send message while socket not connected");
            return promises;
        }
        string receipt = (m_receiptIdGenerator++).ToString(CultureInfo.InvariantCulture);
        frame.SetHeader(HEADER_RECEIPT, receipt);
        m_receiptToPromises[receipt] = promises;
        m_messageQueue.Enqueue((frame, promises));
        if (!m_isSending) m_runner.StartCoroutine(SendQueue());
        return promises;
    }

    /// Receives all frames except CONNECTED, RECEIPT and ERROR.
    protected abstract void OnStompFrameReceived(IStompMessage frame);

    /// Frames are queued and sent in the next frame of the game loop.
    IEnumerator SendQueue()
    {
        m_isSending = true;
        yield return null;
        m_isSending = false;
        while (m_messageQueue.TryDequeue(out var next)) m_socket.SendMessage(next.Frame.ToString(), next.Promises.RaiseSent);
    }

    void SendConnect()
    {
        State = StompSocketServiceState.Connecting;
        var frame = new StompMessage(COMMAND_CONNECT);
        foreach (var (name, value) in m_stompHeaders) frame.SetHeader(name, value);
        if (!frame.HasHeader(HEADER_HOST)) frame.SetHeader(HEADER_HOST, m_uri!.Host);
        if (!frame.HasHeader(HEADER_HEART_BEAT)) frame.SetHeader(HEADER_HEART_BEAT, "0,0");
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

    void SendHeartBeat() => m_socket.SendMessage("\n", _ => m_outgoingHeartBeats.Acknowledge());
}
