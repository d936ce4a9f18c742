using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Gear;

/// <summary>Binds the data providers for gear.</summary>
public sealed class GearProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IGuardianGearDataProvider, GuardianGearDataProvider>();
}
