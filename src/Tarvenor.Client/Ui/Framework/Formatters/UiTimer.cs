using Tarvenor.Ui.Data.Times;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Measures server time up to an end, with regular callbacks. Its owner must update it in each frame.</summary>
public sealed class UiTimer
{
    public delegate void UpdateCallback(double remainingTime, float progress);

    IServerTimeDataProvider m_serverTimeDataProvider = null!;
    double m_timeResolution, m_currentTime, m_endTime, m_totalTime;
    UpdateCallback? m_updateCallback;
    Action? m_finishCallback;

    public bool IsFinished { get; private set; } = true;

    /// <param name="timeResolution">Seconds from one call to the next; the first one comes at once.</param>
    public void Init(IServerTimeDataProvider provider, double timeResolution, long startTime, long endTime, UpdateCallback? update, Action? finish)
    {
        m_serverTimeDataProvider = provider;
        m_timeResolution = timeResolution;
        m_updateCallback = update;
        m_finishCallback = finish;
        m_currentTime = provider.CurrentTimeDouble - timeResolution;
        m_endTime = endTime;
        m_totalTime = endTime - startTime;
        IsFinished = m_totalTime < 1;
    }

    public void Update()
    {
        if (IsFinished) return;
        double now = m_serverTimeDataProvider.CurrentTimeDouble;
        if (now - m_currentTime >= m_timeResolution)
        {
            m_currentTime = now;
            m_updateCallback?.Invoke(m_endTime - now, (float)(1 - (m_endTime - now) / m_totalTime));
        }
        if (now < m_endTime) return;
        IsFinished = true;
        m_finishCallback?.Invoke();
    }

    public void Reset()
    {
        IsFinished = true;
        (m_updateCallback, m_finishCallback) = (null, null);
    }
}
