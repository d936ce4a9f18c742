/*
 * Drives a STOMP session on top of a communication channel. Start connects at once if the channel
 * is open and otherwise waits for its next Connected state; HandleConnected then subscribes and
 * sets the flag in the model. A lost session goes back to waiting, an attempt without an answer
 * within five seconds reopens the channel, and a silent server causes a Stop and Start through the
 * heart-beat manager.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Net.Channels;

namespace Tarvenor.Net.Push;

/// <summary>Keeps a STOMP connection open while its channel is connected, and updates `ApplicationModel.IsSTOMPConnected`.</summary>
public sealed class StompManager
{
    const float CONNECTION_ATTEMPT_TIMEOUT_SECONDS = 5;

    readonly IStompClient m_client;
    readonly ApplicationModel m_applicationModel;
    readonly StompHeartbeatManager m_heartbeatManager;
    readonly Alarm m_connectionTimeout;
    bool m_isStarted, m_waitsForChannel;

    public StompManager(IRoutineRunner routineRunner, IStompClient client, ApplicationModel applicationModel)
    {
        m_client = client;
        m_applicationModel = applicationModel;
        m_connectionTimeout = new(routineRunner);
        m_heartbeatManager = new(routineRunner, client);
        m_heartbeatManager.OnTimeout += Reconnect;
    }

    public ConnectionData ConnectionData { get; set; } = new();
    public string DestinationName { get; set; } = "";

    /// <summary>The number of silent intervals in a row that are tolerated.</summary>
    public int TimeoutsAllowed { get; set; } = 2;

    ICommunicationChannel Channel => m_client.CommunicationChannel;

    public void Start()
    {
        if (m_isStarted) return;
        m_isStarted = true;
        // Copied at each start, so later changes to these settings need a Reconnect. With 2
        // timeouts allowed, the third silent interval since the last heart-beat raises OnTimeout.
        m_heartbeatManager.SetHeartbeat(ConnectionData.OutgoingHeartbeat, ConnectionData.IncomingHeartbeat, TimeoutsAllowed);
        m_client.OnConnected += HandleConnected;
        m_client.OnDisconnected += HandleDisconnected;
        if (Channel.IsOpen)
        {
            Connect();
            return;
        }
        // Must come before Channel.Reconnect, or a state change raised during that call would be
        // missed.
        WaitForChannel(true);
        if (Channel.ConnectionState == ChannelConnectionState.Disconnected) Channel.Reconnect();
    }

    /// <summary>After this call the manager no longer changes the application model.</summary>
    public void Stop()
    {
        if (!m_isStarted) return;
        m_isStarted = false;
        // Detached before the client disconnects, since HandleDisconnected would otherwise start
        // waiting for the channel again. That is also why the flag has to be cleared here by hand.
        m_client.OnConnected -= HandleConnected;
        m_client.OnDisconnected -= HandleDisconnected;
        m_connectionTimeout.Cancel();
        WaitForChannel(false);
        m_client.Disconnect();
        m_applicationModel.IsSTOMPConnected = false;
    }

    public void Reconnect()
    {
        Stop();
        Start();
    }

    public void PauseIncoming() => m_client.PauseIncoming();
    public void ResumeIncoming() => m_client.ResumeIncoming();

    void Connect()
    {
        // A set alarm means that an attempt is already running. The alarm is set before the client
        // connects, so that HandleConnected can cancel it even if the client answers within the
        // call.
        if (m_client.IsConnected || m_connectionTimeout.IsSet) return;
        m_connectionTimeout.Set(CONNECTION_ATTEMPT_TIMEOUT_SECONDS, HandleConnectionTimeout);
        m_client.Connect(ConnectionData);
    }

    void WaitForChannel(bool waits)
    {
        // Keeps the handler attached at most once, although a timeout and a disconnection may both
        // ask to wait. A second subscription would survive the single removal.
        if (m_waitsForChannel == waits) return;
        m_waitsForChannel = waits;
        if (waits) Channel.OnStateChange += HandleChannelStateChange;
        else Channel.OnStateChange -= HandleChannelStateChange;
    }

    void HandleChannelStateChange(object sender, CommunicationStateChangeEventArgs args)
    {
        // The flag is checked too, because a delegate that is already being invoked still calls
        // handlers removed in the meantime.
        if (!m_waitsForChannel || args.NewState != ChannelConnectionState.Connected) return;
        WaitForChannel(false);
        Connect();
    }

    /// <summary>Subscribes first, because the application requests the whole state as soon as the flag is set.</summary>
    void HandleConnected()
    {
        m_connectionTimeout.Cancel();
        if (DestinationName.Length > 0) m_client.Subscribe(DestinationName);
        m_applicationModel.IsSTOMPConnected = true;
    }

    void HandleDisconnected()
    {
        m_connectionTimeout.Cancel();
        m_applicationModel.IsSTOMPConnected = false;
        // Does not reopen the channel itself; the next Connected state leads to Connect.
        WaitForChannel(true);
    }

    /// <summary>Reopens the channel, since the server may respond on a new socket.</summary>
    void HandleConnectionTimeout()
    {
        m_applicationModel.IsSTOMPConnected = false;
        WaitForChannel(true);
        Channel.Reconnect();
    }
}
