using Tarvenor.Frame;

namespace Tarvenor.Net.Push;

/// Tells the server regularly that this side is there, and notices when the server has gone silent.
public sealed class StompHeartbeatManager
{
    const float SECONDS_BETWEEN_CHECKS = 1;
    const double INCOMING_DELAY_TOLERANCE_MILLISECONDS = 2000;

    readonly StompClient m_client;
    readonly Alarm m_check;
    double m_outgoingInterval = 10000, m_incomingInterval = 10000;
    double m_lastOutgoing, m_lastIncoming;
    int m_numTimeoutsAllowed, m_incomingTimeouts;
    bool m_isTimerRunning, m_incomingMessageReceived;

    public StompHeartbeatManager(IRoutineRunner routineRunner, StompClient client)
    {
        m_client = client;
        m_check = new(routineRunner);
        client.OnConnected += Start;
        client.OnMessage += () => m_incomingMessageReceived = true;
        client.OnHeartbeat += HandleHeartbeat;
        client.OnDisconnected += Stop;
    }

    /// Too many intervals went by without a sign of the server.
    public event Action? OnTimeout;

    static double Now => Time.UnscaledNow * 1000;

    /// Intervals in milliseconds, 0 for none.
    public void SetHeartbeat(double outgoingInterval, double incomingInterval, int numTimeoutsAllowed)
    {
        m_outgoingInterval = outgoingInterval;
        m_incomingInterval = incomingInterval;
        m_numTimeoutsAllowed = numTimeoutsAllowed;
    }

    void Start()
    {
        m_lastOutgoing = m_lastIncoming = Now;
        m_incomingTimeouts = 0;
        m_incomingMessageReceived = false;
        m_isTimerRunning = true;
        m_check.Set(SECONDS_BETWEEN_CHECKS, Check);
    }

    void Stop()
    {
        m_isTimerRunning = false;
        m_check.Cancel();
    }

    void HandleHeartbeat()
    {
        m_lastIncoming = Now;
        m_incomingTimeouts = 0;
    }

    void Check()
    {
        m_check.Set(SECONDS_BETWEEN_CHECKS, Check);
        if (m_outgoingInterval > 0 && Now - m_lastOutgoing >= m_outgoingInterval)
        {
            m_lastOutgoing = Now;
            m_client.Heartbeat();
        }
        bool isOver = m_incomingInterval > 0 && Now - m_lastIncoming >= m_incomingInterval + INCOMING_DELAY_TOLERANCE_MILLISECONDS;
        if (m_isTimerRunning && isOver) EndIncomingInterval();
    }

    /// A message saves its own interval, but does not make good for the silent ones before it: only a heart-beat does.
    void EndIncomingInterval()
    {
        m_lastIncoming = Now;
        bool wasSilent = !m_incomingMessageReceived;
        m_incomingMessageReceived = false;
        if (wasSilent && ++m_incomingTimeouts > m_numTimeoutsAllowed) OnTimeout?.Invoke();
    }
}
