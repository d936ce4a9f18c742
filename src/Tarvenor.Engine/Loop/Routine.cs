using System.Collections;

namespace Tarvenor.Engine;

/// <summary>A running coroutine. It belongs to a component, and ends when the component is destroyed or its object is switched off.
/// While the object sleeps, it stands still.</summary>
public sealed class Routine
{
    internal readonly Component Owner;
    internal readonly IEnumerator Steps;

    readonly Stack<IEnumerator> _stack = new();
    object? _wait;
    double _until;
    int _since;
    bool _inside;

    internal Routine(Component owner, IEnumerator steps, bool running)
    {
        Owner = owner;
        Steps = steps;
        IsRunning = running;
        _stack.Push(steps);
    }

    public bool IsRunning { get; private set; }

    internal void GoOnIfDue(bool endOfFrame)
    {
        if (!IsRunning || _inside || Owner.SceneObject.IsAsleep || _wait is WaitEndOfFrame != endOfFrame) return;
        try
        {
            if (!endOfFrame && !IsDue()) return;
        }
        catch (Exception e)
        {
            EngineLog.Report(e, Owner);
            Stop();
            return;
        }
        GoOn();
    }

    bool IsDue() => _wait switch
    {
        WaitSeconds => Time.Frame > _since && Time.Now >= _until,
        CustomWait wait => !wait.KeepWaiting,
        AsyncOperation operation => operation.IsDone,
        Routine other => !other.IsRunning,
        _ => Time.Frame > _since,
    };

    internal void GoOn()
    {
        _inside = true;
        try
        {
            while (IsRunning && !StepToNextWait()) { }
        }
        catch (Exception e)
        {
            EngineLog.Report(e, Owner);
            IsRunning = false;
        }
        _inside = false;
        if (!IsRunning) Unwind();
    }

    /// <summary>Returns false if the coroutine can continue immediately, because a nested one has started or ended.</summary>
    bool StepToNextWait()
    {
        var top = _stack.Peek();
        if (!top.MoveNext())
        {
            Close(_stack.Pop());
            IsRunning = _stack.Count > 0;
            return false;
        }
        _wait = top.Current;
        if (_wait is IEnumerator nested)
        {
            _stack.Push(nested);
            return false;
        }
        _since = Time.Frame;
        _until = _wait is WaitSeconds wait ? Time.Now + wait.Seconds : 0;
        return true;
    }

    /// <summary>A running iterator cannot be disposed, so its finally blocks are executed after the current step.</summary>
    internal void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        if (!_inside) Unwind();
    }

    void Unwind()
    {
        while (_stack.TryPop(out var steps)) Close(steps);
    }

    void Close(IEnumerator steps)
    {
        try
        {
            (steps as IDisposable)?.Dispose();
        }
        catch (Exception e)
        {
            EngineLog.Report(e, Owner);
        }
    }
}
