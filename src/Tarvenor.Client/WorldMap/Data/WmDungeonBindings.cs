using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// Binds the dungeons of the world map.
public sealed class WmDungeonBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmDungeonDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmDungeonView, WmDungeonMediator>();
}
