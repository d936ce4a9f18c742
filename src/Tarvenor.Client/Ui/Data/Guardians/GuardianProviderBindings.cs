using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Guardians;

/// <summary>Binds the data providers for guardians, and what their screen remembers.</summary>
public sealed class GuardianProviderBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<GuardianViewModel>();
    public void MapServices(Binder binder) => binder.Single<IGuardianDataProvider, GuardianDataProvider>();
}
