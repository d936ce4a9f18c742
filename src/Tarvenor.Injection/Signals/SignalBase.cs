namespace Tarvenor.Injection;

/// <summary>The part of a signal that commands are bound to.</summary>
public abstract class SignalBase
{
    internal CommandList? Commands;
    internal abstract Type[] ValueTypes { get; }
    private protected SignalBase() { }
}

/// <summary>Holds the listeners and dispatches: first the listeners in the order of adding, then the commands in the order of binding.</summary>
public abstract class SignalBase<TListener> : SignalBase where TListener : Delegate
{
    readonly MainThread _thread = new();
    Listeners<TListener> _listeners;

    private protected SignalBase() { }

    /// <summary>Adding a listener twice has no effect. One that is added during a dispatch is first called by the next dispatch.</summary>
    public void AddListener(TListener listener) => Add(listener, false);
    public void AddOnce(TListener listener) => Add(listener, true);

    public void RemoveListener(TListener listener)
    {
        _thread.Check(this);
        _listeners.Remove(listener);
    }

    /// <summary>Removes the listeners, but not the bound commands.</summary>
    public void RemoveAllListeners()
    {
        _thread.Check(this);
        _listeners.Clear();
    }

    void Add(TListener listener, bool once)
    {
        _thread.Check(this);
        _listeners.Add(listener, once);
    }

    private protected void Raise<TValues>(in TValues values) where TValues : struct, IValues<TListener>
    {
        _thread.Check(this);
        int count = _listeners.Begin();
        try
        {
            for (int i = 0; i < count; i++)
                if (_listeners.Take(i) is { } listener) values.Tell(listener);
        }
        finally { _listeners.End(); }
        Commands?.Run(values);
    }
}
