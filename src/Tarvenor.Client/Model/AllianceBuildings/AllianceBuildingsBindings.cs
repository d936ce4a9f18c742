namespace Tarvenor.Model.AllianceBuildings;

/// Binds the buildings of alliances on the map.
public sealed class AllianceBuildingsBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ResponseAllianceBuildingsListAllSignal, AllianceBuildingsListAllCommand>();
        commands.Bind<ResponseAllianceBuildingsGetInfoSignal, AllianceBuildingsGetInfoCommand>();
        commands.Bind<ResponseAllianceBuildingsGetMarchesSignal, AllianceBuildingsGetMarchesCommand>();
    }

    public void MapModels(Binder binder) => binder.Single<AllianceBuildingsModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IAllianceBuildingsService, AllianceBuildingsService>();
        binder.Single<AllianceBuildingOrders>();
    }
}
