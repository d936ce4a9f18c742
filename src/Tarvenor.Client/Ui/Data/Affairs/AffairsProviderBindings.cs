using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Affairs;

/// <summary>Binds the data providers for affairs.</summary>
public sealed class AffairsProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IAffairCityDataProvider, AffairCityDataProvider>();
}
