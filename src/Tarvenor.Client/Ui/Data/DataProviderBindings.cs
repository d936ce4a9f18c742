using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Prices;
using Tarvenor.Ui.Data.Times;

namespace Tarvenor.Ui.Data;

/// <summary>Binds the providers that belong to no single feature. Each feature binds its own in its folder.</summary>
public sealed class DataProviderBindings : IComponentMapping
{
    public void MapServices(Binder binder)
    {
        binder.Single<IServerTimeDataProvider, ServerTimeDataProvider>();
        binder.Single<IFeatureFlagDataProvider, FeatureFlagDataProvider>();
        binder.Single<ICohortiaDataProvider, CohortiaDataProvider>();
        binder.Single<ICurrentWorldDataProvider, CurrentWorldDataProvider>();
        binder.Single<IStartupDataProvider, StartupDataProvider>();
        binder.Single<IAnkhPriceDataProvider, AnkhPriceDataProvider>();
        binder.Single<ITutorialDataProvider, TutorialDataProvider>();
    }
}
