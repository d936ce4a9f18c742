/*
 * Registers the building providers under their interfaces. They inject one another in a circle, so
 * each binding is needed by the others.
 */
using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>Binds the data providers for buildings.</summary>
public sealed class BuildingProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder)
    {
        binder.Single<IBuildingDataProvider, BuildingDataProvider>();
        binder.Single<IBuildingProgressProvider, BuildingProgressProvider>();
        binder.Single<IBuildingRestrictionProvider, BuildingRestrictionProvider>();
    }
}
