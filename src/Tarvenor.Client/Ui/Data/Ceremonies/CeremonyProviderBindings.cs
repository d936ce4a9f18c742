using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Ceremonies;

/// <summary>Binds the data providers for ceremonies.</summary>
public sealed class CeremonyProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<ICeremoniesDataProvider, CeremoniesDataProvider>();
}
