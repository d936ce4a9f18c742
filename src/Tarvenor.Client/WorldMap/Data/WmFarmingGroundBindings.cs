using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the farming grounds of the world map.</summary>
public sealed class WmFarmingGroundBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmFarmingGroundDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmFarmingGroundView, WmFarmingGroundMediator>();
}
