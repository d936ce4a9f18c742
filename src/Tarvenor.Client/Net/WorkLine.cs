namespace Tarvenor.Net;

/// <summary>Runs work items on the thread pool, one at a time and in order.</summary>
sealed class WorkLine
{
    readonly Queue<Action> m_work = new();
    bool m_isRunning;

    /// <summary>The work item must not throw.</summary>
    public void Add(Action work)
    {
        Traffic.Begin();
        lock (m_work)
        {
            m_work.Enqueue(work);
            if (m_isRunning) return;
            m_isRunning = true;
        }
        ThreadPool.UnsafeQueueUserWorkItem(static line => line.Run(), this, preferLocal: false);
    }

    void Run()
    {
        while (Next() is { } work)
        {
            work();
            Traffic.End();
        }
    }

    Action? Next()
    {
        lock (m_work)
        {
            m_isRunning = m_work.TryDequeue(out var work);
            return work;
        }
    }
}
