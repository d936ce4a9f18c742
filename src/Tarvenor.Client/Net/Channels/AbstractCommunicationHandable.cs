namespace Tarvenor.Net.Channels;

/// <summary>Stores the handlers of a channel and enables or disables them together.</summary>
public abstract class AbstractCommunicationHandable : ICommunicationHandable
{
    readonly List<ICommunicationHandler> m_handlers = [];
    bool m_handlersEnabled;

    public IReadOnlyList<ICommunicationHandler> Handlers => m_handlers;

    /// <summary>The handler is enabled the next time the channel is opened.</summary>
    public virtual bool AddHandler(ICommunicationHandler handler)
    {
        if (m_handlers.Contains(handler)) return false;
        m_handlers.Add(handler);
        return true;
    }

    public virtual bool RemoveHandler(ICommunicationHandler handler) => m_handlers.Remove(handler);

    protected bool EnableHandlers() => Switch(true);
    protected bool DisableHandlers() => Switch(false);

    /// <summary>Returns true if every handler has changed its state.</summary>
    bool Switch(bool on)
    {
        if (m_handlersEnabled == on) return false;
        m_handlersEnabled = on;
        bool all = true;
        for (int i = m_handlers.Count - 1; i >= 0; i--) all &= on ? m_handlers[i].Enable() : m_handlers[i].Disable();
        return all;
    }
}
