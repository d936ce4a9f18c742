using Tarvenor.Frame;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// Binds the data providers for maps.
public sealed class MapProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.None<IFarmingGroundDataProvider>();
        binder.None<IMonsterDataProvider>();
        binder.None<IDungeonDataProvider>();
        binder.Single<IWmSelectionDataProvider, WmSelectionDataProvider>();
        binder.Single<ITeleportDataProvider, TeleportDataProvider>();
        binder.None<IBookmarksDataProvider>();
        binder.Single<IStrategicMapDataProvider, StrategicMapDataProvider>();
        // STAND-IN(alliances): the provider gives empty answers.
        binder.None<IAllianceBuildingMarchDataProvider>();
        binder.None<IWmWorldMapAreaOfInterestDataProvider<MapDataThroneWarsLocation>>();
        binder.None<IWmWorldMapAreaOfInterestDataProvider<MapDataAllianceBuilding>>();
        binder.Single<IDynamicMapDataProvider, DynamicMapDataProvider>();
        // STAND-IN(events): the providers of the throne wars give empty answers.
        binder.None<IThroneWarsLocationMarchDataProvider>();
        binder.None<IThroneWarsDataProvider>();
    }
}
