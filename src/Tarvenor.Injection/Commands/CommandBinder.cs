namespace Tarvenor.Injection;

/// <summary>Binds commands to signals. The commands of one feature run in the order of binding. If several features bind to one signal, those that the context
/// lists later run first.</summary>
public sealed class CommandBinder(Binder binder)
{
    readonly HashSet<(Type Command, Type Value)> _values = [];

    public void Bind<TSignal, TCommand>() where TSignal : SignalBase where TCommand : Command, new() => Add<TCommand>(binder.Get<TSignal>(), false);

    /// <summary>Binds a command for the next dispatch only.</summary>
    public void BindOnce<TSignal, TCommand>() where TSignal : SignalBase where TCommand : Command, new() => Add<TCommand>(binder.Get<TSignal>(), true);

    /// <summary>Binds the commands and makes all commands of the signal run in sequence, each waiting for the previous one's release.</summary>
    public void BindSequence<TSignal, C1, C2>() where TSignal : SignalBase where C1 : Command, new() where C2 : Command, new()
    {
        Bind<TSignal, C1>();
        Bind<TSignal, C2>();
        binder.Get<TSignal>().Commands!.IsSequence = true;
    }

    public void BindSequence<TSignal, C1, C2, C3>() where TSignal : SignalBase where C1 : Command, new() where C2 : Command, new() where C3 : Command, new()
    {
        BindSequence<TSignal, C1, C2>();
        Bind<TSignal, C3>();
    }

    /// <summary>Whether a signal of the command carries the value that this member wants.</summary>
    internal bool Gives(Type command, Slot slot) => slot.Name == null && _values.Contains((command, slot.Type));

    void Add<TCommand>(SignalBase signal, bool once) where TCommand : Command, new()
    {
        var types = signal.ValueTypes;
        if (types.Distinct().Count() < types.Length)
            throw new InvalidOperationException($"{signal.GetType()} carries two values of one type, so {typeof(TCommand)} could not tell them apart");
        foreach (var type in types) _values.Add((typeof(TCommand), type));
        (signal.Commands ??= new()).Add(new CommandPool(binder, typeof(TCommand), static () => new TCommand(), types, once));
    }
}
