/*
 * Ties the world selection together: WorldSelectionService raises a signal for each list it
 * receives, and the command bound to that signal copies the list into the one WorldSelectionModel.
 */
namespace Tarvenor.Frame.WorldSelection;

/// <summary>Binds the world selection.</summary>
public sealed class WorldSelectionBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ResponseRegisteredWorldsSignal, WorldSelectionRegisteredWorldsReceivedCommand>();
        commands.Bind<ResponseAvailableWorldsSignal, WorldSelectionAvailableWorldsReceivedCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<WorldSelectionModel>();
    public void MapServices(Binder binder) => binder.Single<IWorldSelectionService, WorldSelectionService>();
}
