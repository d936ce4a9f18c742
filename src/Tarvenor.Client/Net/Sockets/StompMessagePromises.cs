/*
 * Holds the callbacks for one frame in three delegate fields. Each On method adds to its field and
 * returns the object for chaining; each Raise method hands the field to one helper, which empties
 * it.
 */
namespace Tarvenor.Net.Sockets;

public sealed class StompMessagePromises : IStompMessagePromises
{
    Action<bool>? m_sentCallbacks;
    Action<IStompMessage>? m_successCallbacks, m_errorCallbacks;

    public IStompMessagePromises OnSent(Action<bool> callback)
    {
        m_sentCallbacks += callback;
        return this;
    }

    public IStompMessagePromises OnSuccess(Action<IStompMessage> callback)
    {
        m_successCallbacks += callback;
        return this;
    }

    public IStompMessagePromises OnError(Action<IStompMessage> callback)
    {
        m_errorCallbacks += callback;
        return this;
    }

    public void RaiseSent(bool wasSent) => Raise(ref m_sentCallbacks, wasSent);
    public void RaiseSuccess(IStompMessage answer) => Raise(ref m_successCallbacks, answer);
    public void RaiseError(IStompMessage answer) => Raise(ref m_errorCallbacks, answer);

    /// <summary>
    /// Empties the field before invoking, so a callback that raises the same event again runs
    /// nothing twice, and one that it registers stays for a later raise.
    /// </summary>
    static void Raise<T>(ref Action<T>? callbacks, T value)
    {
        var raised = callbacks;
        callbacks = null;
        raised?.Invoke(value);
    }
}
