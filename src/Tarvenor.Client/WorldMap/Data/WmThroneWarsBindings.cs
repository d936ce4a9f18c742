using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// Binds the throne-wars locations of the world map.
public sealed class WmThroneWarsBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmThroneWarsLocationDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmThroneWarsLocationView, WmThroneWarsLocationMediator>();
}
