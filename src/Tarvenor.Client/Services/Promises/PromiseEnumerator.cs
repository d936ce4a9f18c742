using System.Collections;

namespace Tarvenor.Services.Promises;

/// <summary>Runs a routine together with the nested routines that it yields, as a single coroutine of the engine.</summary>
public class PromiseEnumerator(Component host, IEnumerator routine) : APromiseEnumerator
{
    enum Step { Again, Running, Finished }

    readonly Stack<IEnumerator> _parents = new();
    IEnumerator _steps = routine;
    object? _yielded;
    bool _hasNext = true, _waitsAFrame = true, _hasWaitedInDepth;
    int _lastFrame = -1;

    /// <summary>The value for the engine's scheduler. Nested routines are hidden from it, because they are run here.</summary>
    public override object? Current => _yielded is IEnumerator ? null : _yielded;

    public override bool MoveNext()
    {
        Step step;
        do step = IsMarkedAsFinished ? Step.Finished : Next();
        while (step == Step.Again);
        return step == Step.Running;
    }

    /// <summary>Whether the parent waits for the next frame after a nested routine has ended.</summary>
    protected virtual bool WaitsAfterNested() => !_hasWaitedInDepth;

    Step Next()
    {
        if (_waitsAFrame)
        {
            if (Time.Frame <= _lastFrame) return Step.Running;
            _hasWaitedInDepth = true;
            _lastFrame = Time.Frame;
        }
        if (!_hasNext)
        {
            if (_parents.Count == 0) return LeaveNested();          // the outermost routine was a promise
            _steps = _parents.Pop();
            _lastFrame = Time.Frame;
        }
        if (_yielded is PromiseCustomYieldInstruction report)
        {
            if (!report.IsDone) return Step.Running;
            RaiseCustom(report);
        }
        if (_steps is APromiseEnumerator child)         // it runs in its own routine; the parent continues after it, even if it fails
        {
            if (!child.IsMarkedAsFinished) return Step.Running;
            _hasNext = false;
            return Step.Again;
        }
        return Advance();
    }

    Step Advance()
    {
        try
        {
            _hasNext = _steps.MoveNext();
            _yielded = _hasNext ? _steps.Current : null;
        }
        catch (Exception e)
        {
            return End(new(e.Message, e));
        }
        return _hasNext ? Classify() : LeaveNested();
    }

    Step Classify()
    {
        if (EngineWait.For(_yielded, host) is { } wait) _yielded = wait;
        switch (_yielded)
        {
            case Routine:
                throw new NotSupportedException("A promise routine cannot wait for a routine of the engine. Yield its steps, a promise, a wait or a report.");
            case PromiseFailureYieldInstruction failure:
                return End(failure);
            case PromiseCustomYieldInstruction:
                _waitsAFrame = false;
                return Step.Again;
            case IEnumerator nested:
                _parents.Push(_steps);
                _steps = nested;
                _waitsAFrame = _hasWaitedInDepth = false;
                return Step.Again;
            default:
                _waitsAFrame = true;
                return Step.Running;
        }
    }

    Step LeaveNested()
    {
        if (_parents.Count > 0)
        {
            _waitsAFrame = WaitsAfterNested();
            return Step.Again;
        }
        Succeed();
        return Step.Finished;
    }

    Step End(PromiseFailureYieldInstruction failure)
    {
        Fail(failure);
        return Step.Finished;
    }
}
