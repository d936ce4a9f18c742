using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Guardians;

/// Binds the data providers for guardians.
public sealed class GuardianProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IGuardianDataProvider, GuardianDataProvider>();
}
