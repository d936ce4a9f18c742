using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Affairs;

/// Binds the data providers for affairs.
public sealed class AffairsProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IAffairCityDataProvider, AffairCityDataProvider>();
}
