using Tarvenor.Proto;
using Tarvenor.Services.Logging;

namespace Tarvenor.Net;

/// <summary>Reuses message objects, to avoid allocating one for every response. Thread-safe.
/// Objects that are recycled while a response is being handled are not reset until the handling ends, since other listeners may still use them.</summary>
public sealed class ResponseObjectPoolManager
{
    /// <summary>Spare messages of one type. More are left to the garbage collector: models also return records that came inside other messages,
    /// such as cities on the map, and those are never taken from here again.</summary>
    const int MOST_SPARES = 64;

    readonly Dictionary<string, Stack<WireMessage>> m_objectPools = [];
    readonly List<(string MessageType, WireMessage Message)> m_waiting = [];
    readonly HashSet<object> m_returned = new(ReferenceEqualityComparer.Instance);
    readonly Lock m_lock = new();
    int m_handlings;

    /// <summary>Marks the handling of a response or push: `using (pool.BeginHandling()) …`. Calls can be nested.</summary>
    public Handling BeginHandling()
    {
        lock (m_lock) m_handlings++;
        return new(this);
    }

    /// <summary>Returns a reset message of this type, or null if the pool has none.</summary>
    public object? GetObject(string messageType)
    {
        lock (m_lock)
        {
            if (!m_objectPools.TryGetValue(messageType, out var pool) || !pool.TryPop(out var message)) return null;
            m_returned.Remove(message);
            return message;
        }
    }

    /// <summary>Returns false, and logs an error, if the message has already been recycled.</summary>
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
        if (pool.Count < MOST_SPARES) pool.Push(message);
        else m_returned.Remove(message);
    }

    public readonly struct Handling(ResponseObjectPoolManager manager) : IDisposable
    {
        public void Dispose() => manager.EndHandling();
    }
}
