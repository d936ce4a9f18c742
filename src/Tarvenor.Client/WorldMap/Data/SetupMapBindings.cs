namespace Tarvenor.WorldMap.Data;

/// Binds the developer service that places things on the map.
public sealed class SetupMapBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<ISetupMapService, SetupMapService>();
}
