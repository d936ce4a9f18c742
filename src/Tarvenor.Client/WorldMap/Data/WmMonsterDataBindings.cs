using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the monsters of the world map.</summary>
public sealed class WmMonsterDataBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmMonsterDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmMonsterView, WmMonsterMediator>();
}
