using Tarvenor.Core;

namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Updates the timers in use. Released timers are returned at the end of the frame, so that a callback can release its own timer.</summary>
public sealed class UiTimerManagerBehaviour : Component
{
    readonly ObjectPool<UiTimer> m_timerPool = new(ObjectPoolType.AutoExpand);
    readonly List<UiTimer> m_liveTimers = [], m_toBeReleasedTimers = [];

    public UiTimer GetTimer()
    {
        var timer = m_timerPool.GetObject()!;
        m_liveTimers.Add(timer);
        return timer;
    }

    public void ReleaseTimer(UiTimer timer)
    {
        timer.Reset();
        m_toBeReleasedTimers.Add(timer);
    }

    /// <summary>The newest first.</summary>
    protected override void OnFrame()
    {
        for (int i = m_liveTimers.Count - 1; i >= 0; i--) m_liveTimers[i].Update();
        foreach (var timer in m_toBeReleasedTimers)
            if (m_liveTimers.Remove(timer)) m_timerPool.AddObject(timer);
        m_toBeReleasedTimers.Clear();
    }
}
