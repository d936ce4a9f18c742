namespace Tarvenor.Engine;

/// <summary>Raises events in such a way that an exception in one listener does not affect the others.</summary>
static class Raising
{
    public static void Raise(this Action? listeners, object source)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception e)
            {
                EngineLog.Report(e, source);
            }
        }
    }

    public static void Raise<T>(this Action<T>? listeners, object source, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(value);
            }
            catch (Exception e)
            {
                EngineLog.Report(e, source);
            }
        }
    }
}
