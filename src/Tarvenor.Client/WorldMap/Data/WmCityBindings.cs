namespace Tarvenor.WorldMap.Data;

/// Binds the cities of the world map.
public sealed class WmCityBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmCityDataModel>();
}
