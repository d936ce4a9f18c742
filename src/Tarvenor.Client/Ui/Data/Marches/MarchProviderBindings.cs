using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Marches;

/// Binds the data providers for marches.
public sealed class MarchProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IMarchDataProvider, MarchDataProvider>();
        binder.Single<IMarchPresetDataProvider, MarchPresetDataProvider>();
        // STAND-IN(marches): providers bound with `None` give empty answers.
        binder.None<IIncomingReportsDataProvider>();
        binder.None<IAffairMarchDataProvider>();
        binder.Single<IWmMarchDataProvider, WmMarchDataProvider>();
        binder.None<IExtendedMarchDataProvider>();
        binder.None<IWatchtowerDataProvider>();
        binder.None<IReinforcementsDataProvider>();
    }
}
