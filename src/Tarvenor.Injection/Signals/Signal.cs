namespace Tarvenor.Injection;

/// <summary>An event. Subclasses need no body: the class identifies the signal, and the type arguments are its values.</summary>
public abstract class Signal : SignalBase<Action>
{
    internal sealed override Type[] ValueTypes => [];
    public virtual void Dispatch() => Raise(new NoValues());
}

public abstract class Signal<T1> : SignalBase<Action<T1>>
{
    internal sealed override Type[] ValueTypes => [typeof(T1)];
    public virtual void Dispatch(T1 a) => Raise(new Values<T1>(a));
}

public abstract class Signal<T1, T2> : SignalBase<Action<T1, T2>>
{
    internal sealed override Type[] ValueTypes => [typeof(T1), typeof(T2)];
    public virtual void Dispatch(T1 a, T2 b) => Raise(new Values<T1, T2>(a, b));
}

public abstract class Signal<T1, T2, T3> : SignalBase<Action<T1, T2, T3>>
{
    internal sealed override Type[] ValueTypes => [typeof(T1), typeof(T2), typeof(T3)];
    public virtual void Dispatch(T1 a, T2 b, T3 c) => Raise(new Values<T1, T2, T3>(a, b, c));
}

public abstract class Signal<T1, T2, T3, T4> : SignalBase<Action<T1, T2, T3, T4>>
{
    internal sealed override Type[] ValueTypes => [typeof(T1), typeof(T2), typeof(T3), typeof(T4)];
    public virtual void Dispatch(T1 a, T2 b, T3 c, T4 d) => Raise(new Values<T1, T2, T3, T4>(a, b, c, d));
}
