namespace Tarvenor.Injection;

/// <summary>A signal with calls before its first listener and after its last command. Hooks may be added and removed from any thread.</summary>
public class SignalWithHooks : Signal
{
    public event Action? Prehooks, PostHooks;

    public override void Dispatch()
    {
        Prehooks?.Invoke();
        base.Dispatch();
        PostHooks?.Invoke();
    }
}

public class SignalWithHooks<T> : Signal<T>
{
    public event Action<T>? Prehooks, PostHooks;

    public override void Dispatch(T a)
    {
        Prehooks?.Invoke(a);
        base.Dispatch(a);
        PostHooks?.Invoke(a);
    }
}
