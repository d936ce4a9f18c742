using Tarvenor.Proto;
using Tarvenor.Services.Logging;

namespace Tarvenor.Net;

/// Keeps used messages, so that the next answer of the same kind needs no new one. Any thread may take and return.
/// While an answer is handled, models, promises and callbacks may all hold it: what is returned meanwhile waits until the handling is over.
public sealed class ResponseObjectPoolManager
{
    readonly Dictionary<string, Stack<WireMessage>> m_objectPools = [];
    readonly List<(string MessageType, WireMessage Message)> m_waiting = [];
    readonly HashSet<object> m_returned = new(ReferenceEqualityComparer.Instance);
    readonly Lock m_lock = new();
    int m_handlings;

    /// Encloses the handling of an answer or push: `using (pool.BeginHandling()) …`. Handlings may be nested.
    public Handling BeginHandling()
    {
        lock (m_lock) m_handlings++;
        return new(this);
    }

    /// An empty message of this type, or null if there is none to spare.
    public object? GetObject(string messageType)
    {
        lock (m_lock)
        {
            if (!m_objectPools.TryGetValue(messageType, out var pool) || !pool.TryPop(out var message)) return null;
            m_returned.Remove(message);
            return message;
        }
    }

    /// Takes a message that nobody needs any more. False if it was returned before.
    public bool RecycleObject(string messageType, object message)
    {
        ArgumentNullException.ThrowIfNull(messageType);
        ArgumentNullException.ThrowIfNull(message);
        var used = (WireMessage)message;
        lock (m_lock)
        {
            if (m_returned.Add(used))
            {
                if (m_handlings > 0) m_waiting.Add((messageType, used));
                else Keep(messageType, used);
                return true;
            }
        }
        Logger.Error(this, $"A {messageType} was returned twice", Logger.FilterGroup.CommunicationLayer);
        return false;
    }

    void EndHandling()
    {
        lock (m_lock)
        {
            if (--m_handlings > 0) return;
            foreach (var (messageType, message) in m_waiting) Keep(messageType, message);
            m_waiting.Clear();
        }
    }

    void Keep(string messageType, WireMessage message)
    {
        message.Reset();
        if (!m_objectPools.TryGetValue(messageType, out var pool)) m_objectPools[messageType] = pool = new();
        pool.Push(message);
    }

    public readonly struct Handling(ResponseObjectPoolManager manager) : IDisposable
    {
        public void Dispose() => manager.EndHandling();
    }
}
