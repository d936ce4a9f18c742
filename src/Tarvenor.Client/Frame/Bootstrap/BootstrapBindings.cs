namespace Tarvenor.Frame.Bootstrap;

/// The first steps of every login.
public sealed class BootstrapBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.BindOnce<BootstrapStartSignal, BootstrapCommand>();
}
