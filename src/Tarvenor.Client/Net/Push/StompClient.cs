/*
 * Speaks STOMP over a communication channel and passes received messages on as responses.
 * `Connect` clears the state, listens to the channel and sends CONNECT once the channel is open.
 * `HandleResponse` reads each incoming frame, lets `Handle` act on its command, and then releases
 * the next outgoing frame from the queue. Subscriptions, queued frames, stored messages and flags
 * belong to a single connection, and `Reset` clears them together. After a disconnection the
 * client stops listening, so only another `Connect` revives it.
 */
using System.Globalization;
using System.Text;
using Tarvenor.Net.Channels;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Tags;

namespace Tarvenor.Net.Push;

/// <summary>A STOMP 1.1 client over one channel.</summary>
public sealed class StompClient(ICommunicationChannel communicationChannel) : IStompClient
{
    const string SUPPORTED_STOMP_VERSION = "1.1";
    const string CONTENT_TYPE_TEXT = "text/plain;charset=utf-8";

    /// <summary>A heart-beat is a single line feed.</summary>
    static readonly byte[] s_emptyFrameData = [(byte)'\n'];

    /// <summary>
    /// Outgoing frames that wait for their turn.
    /// </summary>
    readonly Queue<StompFrame> m_queue = new();
    /// <summary>
    /// Messages received during a pause, in order of arrival.
    /// </summary>
    readonly List<StompFrame> m_storedFrames = [];

    /// <summary>A destination's index is its subscription id.</summary>
    readonly List<string> m_subscriptions = [];
    /// <summary>
    /// Kept because CONNECT may be sent only later, when the channel opens.
    /// </summary>
    ConnectionData m_connectionData = new();
    /// <summary>
    /// `m_listens` keeps the channel's events from being subscribed twice. `m_isWaitingForResponse`
    /// is true from sending a queued frame until the server's next frame that is not a heart-beat.
    /// </summary>
    bool m_listens, m_isWaitingForResponse, m_pauseIncoming;

    public event CommunicationSuccessHandler? OnResponse;
    public event CommunicationFailureHandler? OnError;
    public event Action? OnMessage;
    public event Action? OnHeartbeat;
    public event Action? OnConnected;
    public event Action? OnDisconnected;

    public ICommunicationChannel CommunicationChannel => communicationChannel;
    public bool IsConnected { get; private set; }

    public void Connect(ConnectionData connectionData)
    {
        Reset();
        m_connectionData = connectionData;
        // Done before the check of `IsOpen`, so that a later change to Connected is noticed and
        // sends CONNECT.
        Listen(true);
        if (communicationChannel.IsOpen) SendConnect();
    }

    public void Disconnect()
    {
        // `IsConnected` is set by the server's CONNECTED frame, not by the open channel. Before
        // that, nothing is sent and no event is raised.
        if (!IsConnected) return;
        Listen(false);
        // Sent past the queue: the client no longer listens, so no answer could release a queued
        // frame.
        SendNow(new(StompFrame.COMMAND_DISCONNECT));
        Reset();
        OnDisconnected?.Invoke();
    }

    public void Subscribe(string destination)
    {
        if (m_subscriptions.Contains(destination)) return;
        // The first destination gets the id "0", the second "1". `Reset` clears the list, so the
        // ids start again with each connection.
        string id = m_subscriptions.Count.ToString(CultureInfo.InvariantCulture);
        m_subscriptions.Add(destination);
        Send(new(StompFrame.COMMAND_SUBSCRIBE) { Headers = { ["id"] = id, ["destination"] = destination } });
    }

    public void Send(string destination, byte[] body) => Send(destination, body, HttpContentTypes.APPLICATION_OCTET_STREAM);
    public void Send(string destination, string text) => Send(destination, Encoding.UTF8.GetBytes(text), CONTENT_TYPE_TEXT);

    /// <summary>
    /// Goes past the queue and does not set `m_isWaitingForResponse`, so a heart-beat neither waits
    /// for other frames nor delays them.
    /// </summary>
    public void Heartbeat() =>
        communicationChannel.Send("", s_emptyFrameData, true, HttpContentTypes.APPLICATION_OCTET_STREAM, null, null);

    public void PauseIncoming() => m_pauseIncoming = true;

    public void ResumeIncoming()
    {
        m_pauseIncoming = false;
        // The flag is checked before each message, because a listener may pause again during
        // delivery. The remaining messages then stay stored.
        while (!m_pauseIncoming && m_storedFrames.Count > 0)
        {
            var frame = m_storedFrames[0];
            // Removed before delivery, because a listener may destroy the client and thereby clear
            // the list.
            m_storedFrames.RemoveAt(0);
            Deliver(frame);
        }
    }

    public void Destroy()
    {
        // Closed while the client still listens, so a change to Disconnected raised by this call
        // still leads to `OnDisconnected`. Unlike `Disconnect`, no DISCONNECT frame is sent.
        communicationChannel.Close();
        Listen(false);
        Reset();
    }

    void Listen(bool on)
    {
        if (m_listens == on) return;
        m_listens = on;
        if (on)
        {
            communicationChannel.OnResponse += HandleResponse;
            communicationChannel.OnStateChange += HandleStateChange;
        }
        else
        {
            communicationChannel.OnResponse -= HandleResponse;
            communicationChannel.OnStateChange -= HandleStateChange;
        }
    }

    void Reset()
    {
        m_subscriptions.Clear();
        m_queue.Clear();
        m_storedFrames.Clear();
        m_isWaitingForResponse = m_pauseIncoming = IsConnected = false;
    }

    void SendConnect()
    {
        var data = m_connectionData;
        var frame = new StompFrame(StompFrame.COMMAND_CONNECT) { Headers = { ["accept-version"] = SUPPORTED_STOMP_VERSION } };
        // Intervals of 10000 both ways give "10000,10000". If both are 0, the header is omitted.
        if (data.OutgoingHeartbeat > 0 || data.IncomingHeartbeat > 0)
            frame.Headers["heart-beat"] = string.Create(CultureInfo.InvariantCulture, $"{data.OutgoingHeartbeat:F0},{data.IncomingHeartbeat:F0}");
        if (data.Host.Length > 0) frame.Headers["host"] = data.Host;
        if (data.UserName.Length > 0) frame.Headers["login"] = data.UserName;
        if (data.Password.Length > 0) frame.Headers["passcode"] = data.Password;
        Send(frame);
    }

    void Send(string destination, byte[] body, string contentType) => Send(new(StompFrame.COMMAND_SEND)
    {
        Headers = { ["destination"] = destination, ["content-length"] = $"{body.Length}", ["content-type"] = contentType },
        Body = body,
    });

    /// <summary>Frames are sent one at a time: the next one follows after the server's next frame.</summary>
    void Send(StompFrame frame)
    {
        m_queue.Enqueue(frame);
        SendNext();
    }

    void SendNext()
    {
        // For example, a SUBSCRIBE requested in `OnConnected` is only queued, as the flag from
        // CONNECT is still set. `HandleResponse` clears the flag after the event and sends it.
        if (m_isWaitingForResponse || !m_queue.TryDequeue(out var frame)) return;
        m_isWaitingForResponse = true;
        SendNow(frame);
    }

    void SendNow(StompFrame frame) =>
        communicationChannel.Send("", StompFrameSerializer.Serialize(frame), true, HttpContentTypes.TEXT_PLAIN, null, null);

    void HandleStateChange(object sender, CommunicationStateChangeEventArgs args)
    {
        if (!m_listens) return;             // another listener of the same event has closed the client
        if (args.NewState == ChannelConnectionState.Connected) SendConnect();
        if (args.NewState != ChannelConnectionState.Disconnected) return;
        // The state is cleared before the event, so that a listener can call `Connect` at once
        // without its new state being reset.
        Listen(false);
        Reset();
        OnDisconnected?.Invoke();
    }

    void HandleResponse(object sender, CommunicationResponseEventArgs args)
    {
        // A heart-beat answers no frame, so it returns without releasing the next one.
        if (args.Data is [(byte)'\n'])
        {
            OnHeartbeat?.Invoke();
            return;
        }
        if (Read(args.Data) is { } frame) Handle(frame);
        // Done even if the frame could not be read; otherwise the queue would stand still until
        // another frame arrived.
        m_isWaitingForResponse = false;
        SendNext();
    }

    StompFrame? Read(byte[] data)
    {
        try
        {
            return StompFrameSerializer.Deserialize(data);
        }
        catch (InvalidDataException e)
        {
            CoreLogger.Error(NetworkLoggerEnum.Network_SocketStomp, $"A push cannot be read: {e.Message}");
            return null;
        }
    }

    void Handle(StompFrame frame)
    {
        // Frames with other commands are ignored here, but still release the next queued frame.
        switch (frame.Command)
        {
            case StompFrame.RESPONSE_COMMAND_CONNECTED:
                IsConnected = true;
                OnConnected?.Invoke();
                break;
            case StompFrame.RESPONSE_COMMAND_MESSAGE when m_pauseIncoming:
                m_storedFrames.Add(frame);
                break;
            case StompFrame.RESPONSE_COMMAND_MESSAGE:
                Deliver(frame);
                break;
            case StompFrame.RESPONSE_COMMAND_ERROR:
                OnError?.Invoke(this, new() { Url = m_connectionData.Host, Error = ErrorOf(frame) });
                break;
        }
    }

    /// <summary>
    /// Prefers the "message" header, then the body as UTF-8, then a fixed text.
    /// </summary>
    static string ErrorOf(StompFrame frame) =>
        frame.Headers.GetValueOrDefault("message") ?? (frame.Body.Length > 0 ? Encoding.UTF8.GetString(frame.Body) : "Unknown error");

    void Deliver(StompFrame frame)
    {
        // Raised for stored messages as well, at their delivery and not at their arrival.
        OnMessage?.Invoke();
        OnResponse?.Invoke(this, new() { Url = m_connectionData.Host, Headers = frame.Headers, Data = frame.Body });
    }
}
