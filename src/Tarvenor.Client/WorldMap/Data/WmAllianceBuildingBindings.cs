using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Data;

/// Binds the alliance buildings of the world map.
public sealed class WmAllianceBuildingBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<WmAllianceBuildingDataModel>();
    public void MapViews(MediationBinder views) => views.Bind<WmAllianceBuildingView, WmAllianceBuildingMediator>();
}
