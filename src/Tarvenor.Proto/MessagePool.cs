namespace Tarvenor.Proto;

/// Spare messages of all types, for those who read the same kind of answer again and again.
/// Any thread may use it: a message is read or returned as a whole while the others wait.
public sealed class MessagePool
{
    static int s_keys;

    Shelf[] _shelves = [];

    internal Lock Gate { get; } = new();

    /// Resets a message and keeps it with all that is nested in it. Nobody may hold any part of it any longer.
    public void Return(WireMessage message)
    {
        lock (Gate) message.Recycle(this);
    }

    /// Every type of message has a key of its own.
    internal static int NewKey() => Interlocked.Increment(ref s_keys) - 1;

    internal WireMessage? Take(int key) => key < _shelves.Length && _shelves[key].Count > 0 ? _shelves[key].Take() : null;

    internal void Put(int key, WireMessage message)
    {
        if (key >= _shelves.Length) Array.Resize(ref _shelves, Math.Max(key + 1, s_keys));
        _shelves[key].Put(message);
    }

    /// The spares of one type.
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

    /// An array of these is faster than one of messages, which looks at the type of each that is put in.
    readonly record struct Spare(WireMessage Message);
}
