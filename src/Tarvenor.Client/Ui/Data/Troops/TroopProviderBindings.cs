/*
 * Maps four troop interfaces to their classes through Binder.Single, so that code asking for troop
 * data, restrictions, progress or hospital can name the interface alone.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>Binds the data providers for troops.</summary>
public sealed class TroopProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<ITroopDataProvider, TroopDataProvider>();
        binder.Single<ITroopRestrictionProvider, TroopRestrictionProvider>();
        binder.Single<ITroopProgressProvider, TroopProgressProvider>();
        binder.Single<ITroopHospitalProvider, TroopHospitalProvider>();
    }
}
