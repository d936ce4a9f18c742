/*
 * Registers the feature in three steps: commands that answer server responses, the model, and the
 * services that send orders.
 */
namespace Tarvenor.Model.AllianceBuildings;

/// <summary>Binds the buildings of alliances on the map.</summary>
public sealed class AllianceBuildingsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        // Each response signal runs its own command.
        commands.Bind<ResponseAllianceBuildingsListAllSignal, AllianceBuildingsListAllCommand>();
        commands.Bind<ResponseAllianceBuildingsGetInfoSignal, AllianceBuildingsGetInfoCommand>();
        commands.Bind<ResponseAllianceBuildingsGetMarchesSignal, AllianceBuildingsGetMarchesCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<AllianceBuildingsModel>();

    public void MapServices(Binder binder)
    {
        // AllianceBuildingOrders has this interface injected, so it depends on this binding.
        binder.Single<IAllianceBuildingsService, AllianceBuildingsService>();
        binder.Single<AllianceBuildingOrders>();
    }
}
