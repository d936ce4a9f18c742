using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Alliances;

/// Binds the data providers for alliances.
public sealed class AllianceProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IHelpRequestsDataProvider, HelpRequestsDataProvider>();
        binder.Single<IAllianceDataProvider, AllianceDataProvider>();
        // STAND-IN(alliances): providers bound with `None` give empty answers.
        binder.None<IAllianceItemsDataProvider>();
        binder.None<IAllianceResourcesDataProvider>();
        binder.None<IAllianceBuildingsDataProvider>();
    }
}
