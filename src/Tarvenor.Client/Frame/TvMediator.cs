namespace Tarvenor.Frame;

/// <summary>A mediator that listens only while it is registered and enabled. Each time it begins to listen, every callback runs once,
/// so a view always starts from the current state.</summary>
public class TvMediator : Mediator
{
    readonly List<GenericSignal> m_signals = [];
    bool m_registered, m_listenersAdded;

    readonly record struct GenericSignal(Signal Signal, Action Callback);

    /// <summary>For signals without values. Subscribe to other signals in `NotifyAddListeners`.</summary>
    public void AddListener(Signal signal, Action callback)
    {
        m_signals.Add(new(signal, callback));
        if (!m_listenersAdded) return;
        signal.AddListener(callback);
        callback();
    }

    /// <summary>Overrides call the base first.</summary>
    public override void OnRegister()
    {
        m_registered = true;
        UpdateListeners();
    }

    /// <summary>Overrides call the base last.</summary>
    public override void OnRemove()
    {
        m_registered = false;
        UpdateListeners();
    }

    protected override void OnEnabled() => UpdateListeners();
    protected override void OnDisabled() => UpdateListeners();

    protected virtual void NotifyAddListeners() { }
    protected virtual void NotifyRemoveListeners() { }

    void UpdateListeners()
    {
        bool listens = m_registered && IsActiveAndEnabled;
        if (listens == m_listenersAdded) return;
        m_listenersAdded = listens;
        if (listens) AddListeners();
        else RemoveListeners();
    }

    void AddListeners()
    {
        int count = m_signals.Count;            // Pairs that a callback adds are invoked when they are added.
        foreach (var (signal, callback) in m_signals) signal.AddListener(callback);
        for (int i = 0; i < count && m_listenersAdded; i++) m_signals[i].Callback();
        if (m_listenersAdded) NotifyAddListeners();     // A callback may have disabled the view.
    }

    void RemoveListeners()
    {
        foreach (var (signal, callback) in m_signals) signal.RemoveListener(callback);
        NotifyRemoveListeners();
    }
}
