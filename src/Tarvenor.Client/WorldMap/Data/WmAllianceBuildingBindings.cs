/*
 * Registers the data model and the scene manager of alliance buildings, and pairs their view with
 * the mediator that ties it to the model.
 */
using Tarvenor.WorldMap.Entities;
using Tarvenor.WorldMap.Previews;

namespace Tarvenor.WorldMap.Data;

/// <summary>Binds the alliance buildings of the world map.</summary>
public sealed class WmAllianceBuildingBindings : IComponentMapping
{
    public void MapModels(Binder binder)
    {
        binder.Single<WmAllianceBuildingDataModel>();
        binder.Single<AllianceBuildingSceneManager>();
    }

    public void MapViews(MediationBinder views) => views.Bind<WmAllianceBuildingView, WmAllianceBuildingMediator>();
}
