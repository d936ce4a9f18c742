namespace Tarvenor.Services.Assets.Requests;

/// Those who wait for one request. Each is told once, and the failure of one is not the others'.
sealed class Listeners<T>
{
    readonly List<Action<T>> m_listeners = [];

    internal void Add(Action<T>? listener)
    {
        if (listener != null) m_listeners.Add(listener);
    }

    internal void Remove(Action<T> listener) => m_listeners.Remove(listener);

    internal void Notify(T request)
    {
        Action<T>[] waiting = [.. m_listeners];
        m_listeners.Clear();
        foreach (var listener in waiting)
        {
            try
            {
                listener(request);
            }
            catch (Exception e)
            {
                EngineLog.Report(e, request);
            }
        }
    }
}
