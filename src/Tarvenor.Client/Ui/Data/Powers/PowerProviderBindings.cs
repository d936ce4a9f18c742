using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Powers;

/// Binds the data providers for powers.
public sealed class PowerProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IDivinePowersDataProvider, DivinePowersDataProvider>();
}
