using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the throne-wars locations of the world map.</summary>
public sealed class WmThroneWarsBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmThroneWarsLocationDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmThroneWarsLocationView, WmThroneWarsLocationMediator>();
}
