using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the cities of the world map.</summary>
public sealed class WmCityBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmCityDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmCityView, WmCityMediator>();
}
