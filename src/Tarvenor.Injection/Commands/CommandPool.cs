namespace Tarvenor.Injection;

/// <summary>Pools the instances of one command bound to one signal. The one returned last is used first.</summary>
sealed class CommandPool
{
    readonly Binder _binder;
    readonly Func<Command> _make;
    readonly Slot[] _sharedSlots;
    readonly Stack<Command> _free = new();

    public readonly Type Type;
    public readonly bool RunsOnce;
    /// <summary>For each value of the signal, the members that receive it.</summary>
    public readonly Slot[][] ValueSlots;

    public CommandPool(Binder binder, Type type, Func<Command> make, Type[] valueTypes, bool runsOnce)
    {
        _binder = binder;
        Type = type;
        _make = make;
        RunsOnce = runsOnce;
        var plan = Plan.Of(type);
        ValueSlots = [.. valueTypes.Select(value => plan.Where(slot => slot.Name == null && slot.Type == value).ToArray())];
        _sharedSlots = [.. plan.Except(ValueSlots.SelectMany(slots => slots))];
    }

    public Command Take()
    {
        if (_free.TryPop(out var command)) return command;
        command = _make();
        command.Pool = this;
        _binder.Inject(command, _sharedSlots);
        return command;
    }

    /// <summary>A command that runs once keeps its values: its event handlers may go on working.</summary>
    public void TakeBack(Command command)
    {
        if (RunsOnce) return;
        foreach (var slots in ValueSlots)
            foreach (var slot in slots) slot.Clear(command);
        _free.Push(command);
    }
}
