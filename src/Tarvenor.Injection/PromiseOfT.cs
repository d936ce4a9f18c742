namespace Tarvenor.Injection;

/// What a service hands out for an answer. One object serves all answers: settling calls everybody who waits and leaves it empty and pending.
public sealed class Promise<T>
{
    List<Action<T>> _then = [];
    List<Action<Exception>> _fail = [];
    bool _isDone;
    T? _value;

    /// Settled for good: calls at once.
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

    /// A call that sends again and attaches waits for the next answer.
    (List<Action<T>> Then, List<Action<Exception>> Fail) TakeOut()
    {
        var waiting = (_then, _fail);
        (_then, _fail) = ([], []);
        return waiting;
    }
}
