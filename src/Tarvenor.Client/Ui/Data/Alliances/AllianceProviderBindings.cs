/*
 * Ties each provider's interface to its class; the providers ask for one another by interface, as
 * AllianceDataProvider does for IHelpRequestsDataProvider, so a new provider needs a line here.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Binds the data providers for alliances.</summary>
public sealed class AllianceProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IHelpRequestsDataProvider, HelpRequestsDataProvider>();
        binder.Single<IAllianceDataProvider, AllianceDataProvider>();
        binder.Single<IAllianceItemsDataProvider, AllianceItemsDataProvider>();
        binder.Single<IAllianceResourcesDataProvider, AllianceResourcesDataProvider>();
        binder.Single<IAllianceBuildingsDataProvider, AllianceBuildingsDataProvider>();
    }
}
