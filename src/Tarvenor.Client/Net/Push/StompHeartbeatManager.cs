using Tarvenor.Frame;

namespace Tarvenor.Net.Push;

/// Tells the server regularly that this side is there, and notices when the server has gone silent.
public sealed class StompHeartbeatManager
{
    const float SECONDS_BETWEEN_CHECKS = 1;

    readonly StompHeartbeatTimer m_timer = new();
    readonly Alarm m_check;
    int m_numTimeoutsAllowed;

    public StompHeartbeatManager(IRoutineRunner routineRunner, IStompClient client)
    {
        m_check = new(routineRunner);
        client.OnConnected += Start;
        client.OnMessage += () => m_timer.IncomingMessageReceived = true;
        client.OnHeartbeat += m_timer.ResetIncoming;
        client.OnDisconnected += Stop;
        m_timer.OnOutgoingTimer += client.Heartbeat;
        m_timer.OnIncomingTimer += HandleSilence;
    }

    /// Too many intervals went by without a sign of the server.
    public event Action? OnTimeout;

    /// Intervals in milliseconds, 0 for none.
    public void SetHeartbeat(double outgoingInterval, double incomingInterval, int numTimeoutsAllowed)
    {
        m_timer.OutgoingInterval = outgoingInterval;
        m_timer.IncomingInterval = incomingInterval;
        m_numTimeoutsAllowed = numTimeoutsAllowed;
    }

    void Start()
    {
        m_timer.Start();
        Update();
    }

    void Stop()
    {
        m_timer.Stop();
        m_check.Cancel();
    }

    void Update()
    {
        m_check.Set(SECONDS_BETWEEN_CHECKS, Update);
        m_timer.Update();
    }

    void HandleSilence()
    {
        if (m_timer.IncomingTimeouts > m_numTimeoutsAllowed) OnTimeout?.Invoke();
    }
}
