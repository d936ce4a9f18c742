namespace Tarvenor.Injection;

/// <summary>Runs each time its signal is dispatched. Injected members whose types match the signal's values receive them for one run;
/// other members and fields persist, because command objects are pooled.</summary>
public abstract class Command
{
    bool _isExecuting, _isRetained;

    internal CommandPool Pool = null!;
    /// <summary>The continuation of a retained run.</summary>
    internal Action? Next;

    public abstract void Execute();

    /// <summary>Call it in `Execute` to keep the command and its values until `Release`, when something will call back later.</summary>
    protected void Retain()
    {
        if (!_isExecuting && !_isRetained) throw new InvalidOperationException($"{GetType()} can only be retained while it executes");
        _isRetained = true;
    }

    /// <summary>Ends a retained run. Remove your listeners first. A second call does nothing.</summary>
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

    /// <summary>Returns false if the command was retained.</summary>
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
