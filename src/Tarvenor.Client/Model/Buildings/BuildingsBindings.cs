/*
 * Sets up the way of a building from the server to the model: `BuildingsService` dispatches the
 * signal bound here, and its command updates `BuildingsModel`.
 */
namespace Tarvenor.Model.Buildings;

/// <summary>The buildings of the player's city.</summary>
public sealed class BuildingsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands) => commands.Bind<BuildingsServiceChangedSignal, BuildingsModelUpdateCommand>();

    public void MapModels(Binder binder)
    {
        binder.Single<BuildingsModel>();
        binder.Single<BuildingOrders>();
    }

    public void MapServices(Binder binder) => binder.Single<IBuildingsService, BuildingsService>();
}
