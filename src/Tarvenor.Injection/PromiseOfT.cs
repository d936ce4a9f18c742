namespace Tarvenor.Injection;

/// <summary>The promise that a service returns for a response.
/// All its requests for this type share it, so the response to another one, or a push, can resolve it.
/// It is reused: settling it calls and removes all callbacks, and leaves it pending again.</summary>
public sealed class Promise<T>
{
    List<Action<T>> _then = [];
    List<Action<Exception>> _fail = [];
    bool _isDone;
    T? _value;

    /// <summary>A permanently resolved promise, which calls its callbacks immediately.</summary>
    public static Promise<T> Done(T value) => new() { _isDone = true, _value = value };

    public Promise<T> Then(Action<T> call)
    {
        if (_isDone) call(_value!);
        else _then.Add(call);
        return this;
    }

    public Promise<T> OnFail(Action<Exception> call)
    {
        if (!_isDone) _fail.Add(call);
        return this;
    }

    public void Resolve(T value)
    {
        foreach (var call in TakeOut().Then) call(value);
    }

    public void Fail(Exception e)
    {
        foreach (var call in TakeOut().Fail) call(e);
    }

    /// <summary>Removes the callbacks first, so that one which is attached during the calls waits for the next response.</summary>
    (List<Action<T>> Then, List<Action<Exception>> Fail) TakeOut()
    {
        var waiting = (_then, _fail);
        (_then, _fail) = ([], []);
        return waiting;
    }
}
