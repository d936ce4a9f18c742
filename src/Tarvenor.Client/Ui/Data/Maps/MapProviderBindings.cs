using Tarvenor.Frame;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// Binds the data providers for maps.
public sealed class MapProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IFarmingGroundDataProvider, FarmingGroundDataProvider>();
        binder.Single<IMonsterDataProvider, MonsterDataProvider>();
        binder.Single<IDungeonDataProvider, DungeonDataProvider>();
        binder.Single<IWmSelectionDataProvider, WmSelectionDataProvider>();
        binder.Single<ITeleportDataProvider, TeleportDataProvider>();
        binder.Single<IBookmarksDataProvider, BookmarksDataProvider>();
        binder.Single<IStrategicMapDataProvider, StrategicMapDataProvider>();
        // STAND-IN(alliances): the provider gives empty answers.
        binder.None<IAllianceBuildingMarchDataProvider>();
        binder.Single<IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation>, WmThroneWarsLocationDataProvider>();
        binder.Single<IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding>, WmAllianceAreaOfInterestDataProvider>();
        binder.Single<IDynamicMapDataProvider, DynamicMapDataProvider>();
        // STAND-IN(events): the providers of the throne wars give empty answers.
        binder.None<IThroneWarsLocationMarchDataProvider>();
        binder.Single<IThroneWarsDataProvider, ThroneWarsDataProvider>();
    }
}
