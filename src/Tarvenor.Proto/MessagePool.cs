namespace Tarvenor.Proto;

/// Spare messages of all types, for those who read the same kind of answer again and again.
/// Any thread may use it: a message is read or returned as a whole while the others wait.
public sealed class MessagePool
{
    static int s_keys;

    Stack<WireMessage>?[] _spares = [];

    internal Lock Gate { get; } = new();

    /// Resets a message and keeps it with all that is nested in it. Nobody may hold any part of it any longer.
    public void Return(WireMessage message)
    {
        lock (Gate) message.Recycle(this);
    }

    /// Every type of message has a key of its own.
    internal static int NewKey() => Interlocked.Increment(ref s_keys) - 1;

    internal WireMessage? Take(int key) => key < _spares.Length && _spares[key] is { Count: > 0 } spares ? spares.Pop() : null;

    internal void Put(int key, WireMessage message)
    {
        if (key >= _spares.Length) Array.Resize(ref _spares, Math.Max(key + 1, s_keys));
        (_spares[key] ??= new()).Push(message);
    }
}
