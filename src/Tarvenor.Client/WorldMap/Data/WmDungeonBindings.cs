using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the dungeons of the world map.</summary>
public sealed class WmDungeonBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmDungeonDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmDungeonView, WmDungeonMediator>();
}
