namespace Tarvenor.Frame.Bootstrap;

/// <summary>The first steps of every login.</summary>
public sealed class BootstrapBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.BindOnce<BootstrapStartSignal, BootstrapCommand>();
}
