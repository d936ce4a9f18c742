namespace Tarvenor.Injection;

/// <summary>The values of one dispatch, passed to the commands without boxing.</summary>
interface IValues
{
    /// <summary>Sets a command's members; `slots` holds the receiving members for each value.</summary>
    void Give(Command command, Slot[][] slots);
}

interface IValues<TListener> : IValues
{
    void Tell(TListener listener);
}

readonly struct NoValues : IValues<Action>
{
    public void Tell(Action listener) => listener();
    public void Give(Command command, Slot[][] slots) { }
}

readonly struct Values<T1>(T1 a) : IValues<Action<T1>>
{
    public void Tell(Action<T1> listener) => listener(a);
    public void Give(Command command, Slot[][] slots) => command.Take(slots[0], a);
}

readonly struct Values<T1, T2>(T1 a, T2 b) : IValues<Action<T1, T2>>
{
    public void Tell(Action<T1, T2> listener) => listener(a, b);

    public void Give(Command command, Slot[][] slots)
    {
        command.Take(slots[0], a);
        command.Take(slots[1], b);
    }
}

readonly struct Values<T1, T2, T3>(T1 a, T2 b, T3 c) : IValues<Action<T1, T2, T3>>
{
    public void Tell(Action<T1, T2, T3> listener) => listener(a, b, c);

    public void Give(Command command, Slot[][] slots)
    {
        command.Take(slots[0], a);
        command.Take(slots[1], b);
        command.Take(slots[2], c);
    }
}

readonly struct Values<T1, T2, T3, T4>(T1 a, T2 b, T3 c, T4 d) : IValues<Action<T1, T2, T3, T4>>
{
    public void Tell(Action<T1, T2, T3, T4> listener) => listener(a, b, c, d);

    public void Give(Command command, Slot[][] slots)
    {
        command.Take(slots[0], a);
        command.Take(slots[1], b);
        command.Take(slots[2], c);
        command.Take(slots[3], d);
    }
}
