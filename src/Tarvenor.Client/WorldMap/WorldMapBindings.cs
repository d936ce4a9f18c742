using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap;

/// Binds what the whole world map shares. Each kind of entity has a bindings class of its own.
public sealed class WorldMapBindings : IComponentMapping
{
    public void MapModels(Binder binder)
    {
        binder.Single<WmAllianceRegionsModel>();
        binder.Single<WmThroneWarsLocationRegionsModel>();
    }

    public void MapServices(Binder binder)
    {
        binder.Single<IDynamicMapDataService, DynamicMapDataService>();
        binder.Single<IMapInvalidationService, MapInvalidationService>();
    }
}
