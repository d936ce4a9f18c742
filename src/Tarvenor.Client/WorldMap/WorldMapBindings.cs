using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap;

/// The world map as a whole.
public sealed class WorldMapBindings : IComponentMapping
{
    public void MapServices(Binder binder) => binder.Single<IMapInvalidationService, MapInvalidationService>();
}
