namespace Tarvenor.Injection;

/// <summary>The commands of one signal, in the order of binding.</summary>
sealed class CommandList
{
    readonly List<CommandPool?> _pools = [];

    /// <summary>Each command waits until the one before it is over, also if that one was retained.</summary>
    public bool IsSequence;

    /// <summary>Bound again, a command still runs once per raise.</summary>
    public void Add(CommandPool pool)
    {
        if (!_pools.Exists(p => p?.Type == pool.Type)) _pools.Add(pool);
    }

    public void Run<TValues>(in TValues values) where TValues : struct, IValues => Run(0, _pools.Count, values);

    void Run<TValues>(int at, int end, in TValues values) where TValues : struct, IValues
    {
        for (; at < end; at++)
        {
            if (_pools[at] is not { } pool) continue;
            if (pool.RunsOnce) _pools[at] = null;
            var command = pool.Take();
            values.Give(command, pool.ValueSlots);
            if (command.Run() || !IsSequence) continue;
            command.Next = Rest(at + 1, end, values);
            return;
        }
    }

    Action Rest<TValues>(int at, int end, TValues values) where TValues : struct, IValues => () => Run(at, end, values);
}
