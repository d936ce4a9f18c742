namespace Tarvenor.Model.AllianceBuildings;

/// Buildings of alliances on the map.
public sealed class AllianceBuildingsBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<AllianceBuildingsModel>();
    public void MapServices(Binder binder) => binder.Single<IAllianceBuildingsService, AllianceBuildingsService>();
}
