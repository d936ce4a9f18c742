namespace Tarvenor.Proto;

/// Pools messages of all types, for code that often receives the same kind of message.
/// Thread-safe: decoding and returning a message each take the lock once.
public sealed class MessagePool
{
    static int s_keys;

    Shelf[] _shelves = [];

    internal Lock Gate { get; } = new();

    /// Resets a message and returns it to the pool with all nested messages. The caller must not keep references to any of them.
    public void Return(WireMessage message)
    {
        lock (Gate) message.Recycle(this);
    }

    /// Returns a unique key for a message type.
    internal static int NewKey() => Interlocked.Increment(ref s_keys) - 1;

    internal WireMessage? Take(int key) => key < _shelves.Length && _shelves[key].Count > 0 ? _shelves[key].Take() : null;

    internal void Put(int key, WireMessage message)
    {
        if (key >= _shelves.Length) Array.Resize(ref _shelves, Math.Max(key + 1, s_keys));
        _shelves[key].Put(message);
    }

    /// The pooled messages of one type.
    struct Shelf
    {
        Spare[] _spares;

        public int Count { get; private set; }

        public WireMessage Take()
        {
            var message = _spares[--Count].Message;
            _spares[Count] = default;
            return message;
        }

        public void Put(WireMessage message)
        {
            _spares ??= new Spare[16];
            if (Count == _spares.Length) Array.Resize(ref _spares, 2 * Count);
            _spares[Count++] = new(message);
        }
    }

    /// Wrapping the reference in a struct avoids the type check that each write to an array of references requires.
    readonly record struct Spare(WireMessage Message);
}
