namespace Tarvenor.Frame;

/// <summary>Runs work from any thread on the main thread, once per frame. It lives as long as the program.</summary>
[FrameOrder(-1000)]
public sealed class MainThreadQueue : Component
{
    readonly record struct DelayedQueueItem(double Time, Action Action);

    readonly Lock m_lock = new();
    readonly List<Action> m_actions = [];
    readonly List<DelayedQueueItem> m_delayed = [];
    readonly Queue<Action> m_due = new();           // main thread only
    Action<Exception>? m_exceptionHandler;
    bool m_paused;
    volatile bool m_blocked;

    static MainThreadQueue() => Statics.OnReset(() => Instance = null);

    public static MainThreadQueue? Instance { get; private set; }

    public static void Initialize()
    {
        if (Instance.Exists()) return;
        var thing = new SceneObject("MainThreadQueue");
        thing.SurviveLoads();
        Instance = thing.Add<MainThreadQueue>();
    }

    /// <summary>Any thread. Runs in the next frame, or some seconds of game time later.
    /// Does nothing before `Initialize` and while new work is refused.</summary>
    public static void QueueOnMainThread(Action action, float delaySec = 0)
    {
        if (Instance is not { m_blocked: false } queue) return;
        lock (queue.m_lock)
        {
            if (delaySec == 0) queue.m_actions.Add(action);
            else queue.m_delayed.Add(new(Time.Now + delaySec, action));
        }
    }

    /// <summary>Sets the handler for exceptions of queued work. Without one, an exception postpones the remaining work to the next frame.</summary>
    public void SetExceptionHandler(Action<Exception>? handler) => m_exceptionHandler = handler;

    /// <summary>A paused queue runs nothing; a blocked one accepts no new work.</summary>
    public void Pause(bool pause, bool blocked)
    {
        m_paused = pause;
        m_blocked = blocked;
    }

    public void Clear()
    {
        m_due.Clear();
        lock (m_lock)
        {
            m_actions.Clear();
            m_delayed.Clear();
        }
    }

    protected override void OnFrame()
    {
        if (m_paused) return;
        TakeDue();
        while (!m_paused && m_due.TryDequeue(out var action)) ExecuteAction(action);
    }

    protected override void OnDestroyed()
    {
        if (Instance == this) Instance = null;
    }

    void TakeDue()
    {
        lock (m_lock)
        {
            foreach (var action in m_actions) m_due.Enqueue(action);
            m_actions.Clear();
            if (m_delayed.Count == 0) return;
            foreach (var item in m_delayed)
                if (item.Time <= Time.Now) m_due.Enqueue(item.Action);
            m_delayed.RemoveAll(item => item.Time <= Time.Now);
        }
    }

    void ExecuteAction(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (m_exceptionHandler != null)
        {
            m_exceptionHandler(e);
        }
    }
}
