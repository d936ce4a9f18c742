/*
 * Binds the watchtower's model and service, and runs the command that writes a received list of
 * targets into that model.
 */
namespace Tarvenor.Model.Watchtowers;

/// <summary>Targets that the watchtower proposes.</summary>
public sealed class WatchtowerBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<WatchtowerListReceivedSignal, WatchtowerListReceivedCommand>();
    public void MapModels(Binder binder) => binder.Single<WatchtowerModel>();
    public void MapServices(Binder binder) => binder.Single<IWatchtowerService, WatchtowerService>();
}
