using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Times;

namespace Tarvenor.Ui.Data;

/// What screens may ask.
public sealed class DataProviderBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<IPlayerDataProvider, PlayerDataProvider>();
        binder.Single<IServerTimeDataProvider, ServerTimeDataProvider>();
        binder.Single<IFeatureFlagDataProvider, FeatureFlagDataProvider>();
        binder.Single<ICohortiaDataProvider, CohortiaDataProvider>();
        binder.Single<IStatsDataProvider, StatsDataProvider>();
        binder.Single<ICurrentWorldDataProvider, CurrentWorldDataProvider>();
        binder.Single<ILoginModelDataProvider, LoginModelDataProvider>();
        binder.Single<IBuildingDataProvider, BuildingDataProvider>();
        binder.Single<ICityDataProvider, CityDataProvider>();
    }
}
