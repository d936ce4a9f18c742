/*
 * Registers which class serves each map data interface. The providers use one another through
 * these interfaces, as FarmingGroundDataProvider does with IMonsterDataProvider, so removing a
 * line also affects other providers.
 */
using Tarvenor.Frame;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Binds the data providers for maps.</summary>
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
        // Bound under its own class and not an interface, so users must inject the class itself.
        binder.Single<PointOfInterestMarchDataProvider>();
        binder.Single<IAllianceBuildingMarchDataProvider, AllianceBuildingMarchDataProvider>();
        // The two area providers share one generic interface and are told apart only by its type
        // argument, so a user has to ask for the exact entity type.
        binder.Single<IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation>, WmThroneWarsLocationDataProvider>();
        binder.Single<IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding>, WmAllianceAreaOfInterestDataProvider>();
        binder.Single<IDynamicMapDataProvider, DynamicMapDataProvider>();
        binder.Single<IThroneWarsLocationMarchDataProvider, ThroneWarsLocationMarchDataProvider>();
        binder.Single<IThroneWarsDataProvider, ThroneWarsDataProvider>();
    }
}
