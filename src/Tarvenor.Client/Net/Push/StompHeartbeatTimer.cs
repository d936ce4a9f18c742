namespace Tarvenor.Net.Push;

/// Keeps the time of heart-beats both ways. Intervals are in milliseconds, 0 for none.
public sealed class StompHeartbeatTimer
{
    const double INCOMING_DELAY_TOLERANCE_MILLISECONDS = 2000;

    double m_lastOutgoing, m_lastIncoming;

    /// It is time for a heart-beat.
    public event Action? OnOutgoingTimer;
    /// An interval went by without a sign of the other side.
    public event Action? OnIncomingTimer;

    public double OutgoingInterval { get; set; } = 10000;
    public double IncomingInterval { get; set; } = 10000;
    /// Silent intervals since the last heart-beat that came.
    public int IncomingTimeouts { get; private set; }
    /// A message saves its own interval, but does not make good for the silent ones before it: only a heart-beat does.
    public bool IncomingMessageReceived { get; set; }
    public bool IsRunning { get; private set; }

    static double Now => Time.UnscaledNow * 1000;

    public void Start()
    {
        IsRunning = true;
        IncomingMessageReceived = false;
        m_lastOutgoing = Now;
        ResetIncoming();
    }

    public void Stop() => IsRunning = false;

    /// A heart-beat came.
    public void ResetIncoming() => (m_lastIncoming, IncomingTimeouts) = (Now, 0);

    public void Update()
    {
        if (IsRunning && OutgoingInterval > 0 && Now - m_lastOutgoing >= OutgoingInterval)
        {
            m_lastOutgoing = Now;
            OnOutgoingTimer?.Invoke();
        }
        if (IsRunning && IncomingInterval > 0 && Now - m_lastIncoming >= IncomingInterval + INCOMING_DELAY_TOLERANCE_MILLISECONDS) EndIncomingInterval();
    }

    void EndIncomingInterval()
    {
        bool wasSilent = !IncomingMessageReceived;
        (m_lastIncoming, IncomingMessageReceived) = (Now, false);
        if (!wasSilent) return;
        IncomingTimeouts++;
        OnIncomingTimer?.Invoke();
    }
}
