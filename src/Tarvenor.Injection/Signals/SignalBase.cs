namespace Tarvenor.Injection;

/// What all signals have in common for those who bind commands to them.
public abstract class SignalBase
{
    internal CommandList? Commands;
    internal abstract Type[] ValueTypes { get; }
    private protected SignalBase() { }
}

/// Keeps the listeners and raises the signal: first the listeners in the order of adding, then the commands in the order of binding.
public abstract class SignalBase<TListener> : SignalBase where TListener : Delegate
{
    readonly MainThread _thread = new();
    Listeners<TListener> _listeners;

    private protected SignalBase() { }

    /// Added again, the same listener is still held once. One that is added during a raise is first called by the next.
    public void AddListener(TListener listener) => Add(listener, false);
    public void AddOnce(TListener listener) => Add(listener, true);

    public void RemoveListener(TListener listener)
    {
        _thread.Check(this);
        _listeners.Remove(listener);
    }

    /// Bound commands stay.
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
