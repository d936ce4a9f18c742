namespace Tarvenor.Injection;

/// Something to do each time a signal is raised. Members of the types of the signal's values get these values for one run;
/// shared members and own fields stay, because the same object serves the next raise.
public abstract class Command
{
    bool _isExecuting, _isRetained;

    internal CommandPool Pool = null!;
    /// What waits for the end of a retained run.
    internal Action? Next;

    public abstract void Execute();

    /// Called in `Execute`: keeps the object and its values until `Release`, for whoever calls back later.
    protected void Retain()
    {
        if (!_isExecuting && !_isRetained) throw new InvalidOperationException($"{GetType()} can only be retained while it executes");
        _isRetained = true;
    }

    /// The work is over. Remove your listeners before. A second call does nothing.
    protected void Release()
    {
        if (!_isRetained) return;
        _isRetained = false;
        if (_isExecuting) return;

        Pool.TakeBack(this);
        var next = Next;
        Next = null;
        next?.Invoke();
    }

    /// False if the run only ends at `Release`.
    internal bool Run()
    {
        _isExecuting = true;
        try { Execute(); }
        catch
        {
            _isRetained = false;
            throw;
        }
        finally { _isExecuting = false; }
        if (_isRetained) return false;
        Pool.TakeBack(this);
        return true;
    }

    internal void Take<T>(Slot[] slots, T value)
    {
        foreach (var slot in slots) ((Slot<T>)slot).Give(this, value);
    }
}
