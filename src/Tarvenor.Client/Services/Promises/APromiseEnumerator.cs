using System.Collections;
using System.Runtime.ExceptionServices;
using Tarvenor.Core;

namespace Tarvenor.Services.Promises;

/// <summary>A routine that reports success, failure and progress to listeners. Listeners that are added late still receive past reports.</summary>
public abstract class APromiseEnumerator : IEnumerator
{
    readonly List<Action> _successCallbacks = [];
    readonly MultiMap<Type, Action<PromiseCustomYieldInstruction>> _onCustomCallbacks = new();
    readonly MultiMap<Type, PromiseCustomYieldInstruction> _unheard = new();
    PromiseFailureYieldInstruction? _failure;
    bool _hasSucceeded, _hasFailureHandler;

    static APromiseEnumerator() => Statics.OnReset(() => CallDepth = 0);
    protected APromiseEnumerator() => Id = CallDepth++;

    /// <summary>The number of promises that were created and have neither succeeded nor failed.</summary>
    public static int CallDepth { get; private set; }

    public int Id { get; }
    public bool IsMarkedAsFinished => _hasSucceeded || _failure != null;
    public abstract object? Current { get; }

    public abstract bool MoveNext();
    public void Reset() => throw new NotSupportedException("Promis enumerator reset is not supported");

    public APromiseEnumerator OnSuccess(Action callback)
    {
        _successCallbacks.Add(callback);
        if (_hasSucceeded) RaiseSuccess();
        return this;
    }

    /// <summary>Without a failure listener, the routine's exceptions are thrown to the engine, which reports them.</summary>
    public APromiseEnumerator OnFailure(Action<PromiseFailureYieldInstruction> callback) => OnCustom(callback);
    public APromiseEnumerator OnProgress(Action<PromiseProgressYieldInstruction> callback) => OnCustom(callback);

    public APromiseEnumerator OnCustom<T>(Action<T> callback) where T : PromiseCustomYieldInstruction
    {
        _hasFailureHandler |= typeof(T) == typeof(PromiseFailureYieldInstruction);
        _onCustomCallbacks.Add(typeof(T), instruction => callback((T)instruction));
        if (_unheard.TryGetValue(typeof(T), out var unheard) && _unheard.Remove(typeof(T))) unheard.ForEach(RaiseCustom);
        return this;
    }

    /// <summary>Clears the outcome and all callbacks without stopping the routine.
    /// Not `IDisposable`, because the engine would dispose ended routines.</summary>
    public void Dispose()
    {
        _successCallbacks.Clear();
        _onCustomCallbacks.Clear();
        _unheard.Clear();
        _failure = null;
        _hasSucceeded = _hasFailureHandler = false;
    }

    protected void Succeed()
    {
        CallDepth--;
        RaiseSuccess();
    }

    protected void Fail(PromiseFailureYieldInstruction failure)
    {
        CallDepth--;
        RaiseFailure(failure);
    }

    protected virtual void RaiseSuccess()
    {
        for (int i = 0; i < _successCallbacks.Count; i++) _successCallbacks[i]();
        _successCallbacks.Clear();
        _hasSucceeded = true;
    }

    protected virtual void RaiseFailure(PromiseFailureYieldInstruction failure)
    {
        _failure = failure;
        if (_hasFailureHandler || failure.OriginalException == null) RaiseCustom(failure);
        else ExceptionDispatchInfo.Throw(failure.OriginalException);
    }

    protected void RaiseCustom(PromiseCustomYieldInstruction instruction)
    {
        if (_onCustomCallbacks.TryGetValue(instruction.GetType(), out var callbacks))
            foreach (var call in callbacks.ToArray()) call(instruction);        // a callback may register another one
        else if (instruction is not EngineWait)
            _unheard.Add(instruction.GetType(), instruction);
    }
}
