namespace Tarvenor.Net.Push;

/// <summary>Measures the heart-beat intervals in both directions, in milliseconds. 0 disables a direction.</summary>
public sealed class StompHeartbeatTimer
{
    const double INCOMING_DELAY_TOLERANCE_MILLISECONDS = 2000;

    double m_lastOutgoing, m_lastIncoming;

    /// <summary>Raised when a heart-beat has to be sent.</summary>
    public event Action? OnOutgoingTimer;
    /// <summary>Raised after each interval in which nothing was received.</summary>
    public event Action? OnIncomingTimer;

    public double OutgoingInterval { get; set; } = 10000;
    public double IncomingInterval { get; set; } = 10000;
    /// <summary>The number of silent intervals since the last received heart-beat.</summary>
    public int IncomingTimeouts { get; private set; }
    /// <summary>A message keeps the current interval from counting as silent. Only a heart-beat resets the count.</summary>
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

    /// <summary>Called when a heart-beat was received.</summary>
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
