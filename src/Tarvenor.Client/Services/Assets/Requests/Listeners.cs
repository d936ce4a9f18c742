/*
 * Keeps callbacks until the next Notify, which calls them in the order they were added.
 */
namespace Tarvenor.Services.Assets.Requests;

/// <summary>Callbacks that are called once. An exception in one does not affect the others.</summary>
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
        // Copied and cleared first, so a listener added during a call waits for the next Notify,
        // and one removed during it is still called.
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
