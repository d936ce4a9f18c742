/*
 * Registers the parts of the world map that its kinds of entity share. Signals are tied to the
 * commands that answer them, interfaces to the classes that implement them, and views to their
 * mediators. The class holds no state: each method only fills the binder it is handed.
 */
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Selection;
using Tarvenor.WorldMap.Tasks;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap;

/// <summary>Binds what the whole world map shares. Each kind of entity has a bindings class of its own.</summary>
public sealed class WorldMapBindings : IComponentMapping
{
    /// <summary>
    /// The sender of a signal does not know the command that answers it; the pair on each line is
    /// what joins them.
    /// </summary>
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<DynamicMapDataServiceChangedSignal, MapDataServiceChangedCommand>();
        commands.Bind<ResponsePartialViewportSignal, MapDataPartialViewportUpdatedCommand>();
        commands.Bind<ResponseFarmingGroundInfoSignal, FarmingGroundInfoReceivedCommand>();
        commands.Bind<WmFarmingGroundUpdatedSignal, UpdateEnemyMarchesAssociatedWithFarmingGroundCommand>();
        commands.Bind<MapDataSetSelectionSignal, MapDataSetSelectionCommand>();
        commands.Bind<MapDataClearSelectionSignal, MapDataClearSelectionCommand>();
        commands.Bind<WmGoToBuildModeSignal, GoToBuildModeCommand>();
        commands.Bind<WmBuildModeModelChangedSignal, UpdateRegionModelBuildmodeDummy>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<WmAutomatedTaskManagerModel>();
        binder.Single<MapJump>();
        binder.Single<WmDataModel>();
        binder.Single<WmViewModel>();
        binder.Single<WmViewportModel>();
        binder.Single<WmViewportRequester>();
        binder.Single<WmSectorManagerModel>();
        binder.Single<WmSectorCacheManagerModel>();
        binder.Single<WmQuadTreeModel>();
        binder.Single<WmBuildModeModel>();
        // Registered under its interface, so users depend on IPlaceBuildingValidator and the
        // implementation can be exchanged here.
        binder.Single<IPlaceBuildingValidator, PlaceBuildingValidator>();
        // This type and the next are bound with Each, not Single, so do not count on two users
        // sharing one instance.
        binder.Each<WmEntitySelection>();
        binder.Each<WmMapFileErrors>();
        binder.Single<WmAllianceRegionsModel>();
        binder.Single<WmThroneWarsLocationRegionsModel>();
    }

    public void MapServices(Binder binder)
    {
        binder.Single<IDynamicMapDataService, DynamicMapDataService>();
        binder.Single<IStaticMapDataService, StaticMapDataFileService>();
        binder.Single<IMapInvalidationService, MapInvalidationService>();
        // Another rule for dropping cached sectors needs a class that implements
        // ISectorCacheStrategy, named on this line.
        binder.Single<ISectorCacheStrategy, WmSectorCacheStrategyLRU>();
    }

    public void MapViews(MediationBinder views)
    {
        // WorldMapScene puts the WmView component on the scene's root; this pair gives it its
        // mediator.
        views.Bind<WmView, WmMediator>();
        views.Bind<WmAutomatedTaskManagerView, WmAutomatedTaskManagerMediator>();
        views.Bind<WmScenePicker, WmScenePickerMediator>();
        views.Bind<WmInteractionModeController, WmInteractionModeControllerMediator>();
    }
}
