/*
 * Registers the cache of building UI states as a model, and the manager and the provider of these
 * states as services, each bound once through the binder.
 */
using Tarvenor.Frame;
using Tarvenor.Ui.Data.AllianceBuildings.States;

namespace Tarvenor.Ui.Data.AllianceBuildings;

/// <summary>Binds what decides how alliance buildings are shown.</summary>
public sealed class AllianceBuildingViewBindings : IFeatureBindings
{
    public void MapModels(Binder binder) => binder.Single<AllianceBuildingsUiStateCache>();

    public void MapServices(Binder binder)
    {
        binder.Single<AllianceBuildingUiStateModelManager>();
        binder.Single<AllianceBuildingUiStateProvider>();
    }
}
