namespace Tarvenor.Frame.ServerTime;

/// <summary>The server's clock, kept here second by second. It never jumps: it ticks missing seconds at once, and waits when it is ahead.</summary>
public sealed class ServerTimeModel
{
    const double ONE_SECOND = 1;
    /// <summary>Such a difference is only the way of the answer.</summary>
    const double UNCORRECTED_DEVIATION = 1;
    const double MAXIMUM_TIME_DIFFERENCE_ALLOWED = 10;

    double m_fractionalSeconds, m_nextOneSecondUpdateAt;
    /// <summary>The oldest time that an answer can tell while the clock is right. Usually this is `CurrentTime`; for a second after a slow frame it is
    /// the time before that frame, because an answer may have waited through it.</summary>
    long m_oldestAnswer;
    bool m_outOfSync, m_initialized;

    [Inject] public OneSecondPassedSignal OneSecondPassedSignal { get; set; }
    [Inject] public TimeOutOfSyncSignal TimeOutOfSyncSignal { get; set; }

    /// <summary>Whole seconds since 1970.</summary>
    public long CurrentTime { get; set; }
    /// <summary>For displays that move smoothly.</summary>
    public double CurrentTimeDouble => CurrentTime + m_fractionalSeconds;
    public double TimeUntilNextOneSecondUpdate => m_nextOneSecondUpdateAt - Time.Now;

    public void Init(long serverTime)
    {
        CurrentTime = m_oldestAnswer = serverTime;
        m_fractionalSeconds = 0;
        m_nextOneSecondUpdateAt = Time.Now + ONE_SECOND;
        m_outOfSync = false;
        m_initialized = true;
    }

    public bool OutOfSync(long serverTime) => Math.Abs((double)serverTime - CurrentTime) > MAXIMUM_TIME_DIFFERENCE_ALLOWED;

    /// <summary>Takes over what an answer tells of the time.</summary>
    public void UpdateServerTime(long serverTime)
    {
        if (!m_initialized) return;
        m_outOfSync = OutOfSync(serverTime);
        if (m_outOfSync)
        {
            TimeOutOfSyncSignal.Dispatch();
            return;
        }
        // Answers come before the tick of their frame, so seconds may be due that the clock has not ticked yet.
        double dueTime = Math.Floor(CurrentTime + ONE_SECOND - TimeUntilNextOneSecondUpdate);
        if (serverTime >= Math.Min(m_oldestAnswer, dueTime) - UNCORRECTED_DEVIATION && serverTime <= dueTime + UNCORRECTED_DEVIATION) return;
        // As if the server's second had just begun, because a clock that is ahead offers what the server still refuses.
        m_nextOneSecondUpdateAt = Time.Now + ONE_SECOND - (serverTime - CurrentTime);
    }

    /// <summary>Once per frame. After a gap that nobody could play through, the whole state is asked for again instead.</summary>
    public void Tick()
    {
        if (m_outOfSync || !m_initialized) return;
        double remaining = m_nextOneSecondUpdateAt - Time.Now;
        if (remaining > ONE_SECOND) return;
        if (remaining < -MAXIMUM_TIME_DIFFERENCE_ALLOWED)
        {
            m_outOfSync = true;
            TimeOutOfSyncSignal.Dispatch();
            return;
        }
        if (remaining <= 0) m_oldestAnswer = remaining > -ONE_SECOND ? CurrentTime + 1 : CurrentTime;
        for (; remaining <= 0; remaining += ONE_SECOND) AdvanceOneSecond();
        m_fractionalSeconds = ONE_SECOND - remaining;
    }

    void AdvanceOneSecond()
    {
        CurrentTime++;
        m_nextOneSecondUpdateAt += ONE_SECOND;
        OneSecondPassedSignal.Dispatch();
    }
}
