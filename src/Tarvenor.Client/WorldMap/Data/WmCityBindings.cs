using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// Binds the cities of the world map.
public sealed class WmCityBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmCityDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmCityView, WmCityMediator>();
}
