using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Ceremonies;

/// Binds the data providers for ceremonies.
public sealed class CeremonyProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<ICeremoniesDataProvider, CeremoniesDataProvider>();
}
