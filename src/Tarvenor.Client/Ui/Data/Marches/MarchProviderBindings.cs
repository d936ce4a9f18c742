/*
 * Binds each march provider interface to its class, so that classes which inject the interfaces
 * need not name an implementation.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Binds the data providers for marches.</summary>
public sealed class MarchProviderBindings : IFeatureBindings
{
    /// <summary>
    /// MarchStatCalculator has no binding here, since it gets its providers through Initialize and
    /// not by injection.
    /// </summary>
    public void MapServices(Binder binder)
    {
        binder.Single<IMarchDataProvider, MarchDataProvider>();
        binder.Single<IMarchPresetDataProvider, MarchPresetDataProvider>();
        binder.Single<IIncomingReportsDataProvider, IncomingReportsDataProvider>();
        binder.Single<IAffairMarchDataProvider, AffairMarchDataProvider>();
        binder.Single<IWmMarchDataProvider, WmMarchDataProvider>();
        binder.Single<IExtendedMarchDataProvider, ExtendedMarchDataProvider>();
        binder.Single<IWatchtowerDataProvider, WatchtowerDataProvider>();
        binder.Single<IReinforcementsDataProvider, ReinforcementsDataProvider>();
    }
}
