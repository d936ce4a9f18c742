using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Gear;

/// Binds the data providers for gear.
public sealed class GearProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IGuardianGearDataProvider, GuardianGearDataProvider>();
}
