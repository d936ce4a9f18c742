/*
 * Ties each interface for city data to its class; the obelisk's provider has the stocks' provider
 * injected by interface, so it needs that binding too.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Cities;

/// <summary>Binds the data providers for cities.</summary>
public sealed class CityProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<ICityResourcesDataProvider, CityResourcesDataProvider>();
        binder.Single<ICityDataProvider, CityDataProvider>();
        binder.Single<IObeliskDataProvider, ObeliskDataProvider>();
        binder.Single<IVisitorDataProvider, VisitorDataProvider>();
    }
}
