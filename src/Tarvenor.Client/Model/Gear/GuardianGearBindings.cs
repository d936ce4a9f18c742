namespace Tarvenor.Model.Gear;

/// The gear of the guardians.
public sealed class GuardianGearBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<GuardianGearDataModel>();

    public void MapServices(Binder binder)
    {
        binder.Single<IGuardianGearService, GuardianGearService>();
        binder.Single<GearOrders>();
    }
}
