using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Powers;

/// <summary>Binds the data providers for powers.</summary>
public sealed class PowerProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IDivinePowersDataProvider, DivinePowersDataProvider>();
}
