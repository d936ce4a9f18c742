/*
 * Connects the map's data models to plain listeners, so that tests can feed server answers in and
 * see which entities are added, updated or removed. The constructor initializes the quad tree and
 * the viewport, then subscribes to the clearing signals and to three signals for each kind of
 * entity. Observe writes each signal into the journal and carries out the removals that the models
 * only announce, so without these listeners a removed entity would stay in its model.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Injection;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Client.Tests.WorldMap.Data;

/// <summary>The map's data layer without a scene. It listens to the entity signals like the scene's mediators, and records what the views would show.</summary>
sealed class MapDataRig : IDisposable
{
    public const int SIDE = 640, BUFFER = 16;

    readonly FeatureRig _rig = new();

    public MapDataRig()
    {
        // The tree and the viewport get their sizes before the listeners are attached and before a
        // test loads data.
        Get<WmQuadTreeModel>().Initialize(0, 0, 256);
        Viewport.Initialize(BUFFER, SIDE, SIDE);
        Get<WmClearAllEntitiesSignal>().AddListener(Model.MarkCompleteRefresh);
        Get<WmUpdateVisibleRectSignal>().AddListener(Model.UpdateVisibleRect);
        Get<WmClearEntitiesInRegionSignal>().AddListener(rects => Array.ForEach(rects, Model.RemoveEntities));
        Observe(Model.CityDataModel.RemoveElement, Get<WmCityAddedSignal>(), Get<WmCityUpdatedSignal>(), Get<WmCityRemovedSignal>());
        Observe(Model.MonsterDataModel.RemoveElement, Get<WmMonsterAddedSignal>(), Get<WmMonsterUpdatedSignal>(), Get<WmMonsterRemovedSignal>());
        Observe(Model.DungeonDataModel.RemoveElement, Get<WmDungeonAddedSignal>(), Get<WmDungeonUpdatedSignal>(), Get<WmDungeonRemovedSignal>());
        Observe(
            Model.FarmingGroundDataModel.RemoveElement,
            Get<WmFarmingGroundAddedSignal>(),
            Get<WmFarmingGroundUpdatedSignal>(),
            Get<WmFarmingGroundRemovedSignal>());
        Observe(
            Model.AllianceBuildingDataModel.RemoveElement,
            Get<WmAllianceBuildingAddedSignal>(),
            Get<WmAllianceBuildingUpdatedSignal>(),
            Get<WmAllianceBuildingRemovedSignal>());
    }

    public FeatureRig Features => _rig;
    public WmDataModel Model => Get<WmDataModel>();
    public WmViewportModel Viewport => Get<WmViewportModel>();
    public QuadTree Tree => Get<WmQuadTreeModel>().QuadTree;
    /// <summary>"+id" is an added entity, "-id" a removed one, "~id" an updated one, and "!id" an updated one with a new figure.</summary>
    public List<string> Journal => _rig.Journal;
    /// <summary>
    /// Holds ids of all entity kinds in one set, so a test must give a city and a monster different
    /// ids.
    /// </summary>
    public HashSet<long> Shown { get; } = [];

    public static Shr.Coordinates At(int x, int y) => new() { x = x, y = y };

    public T Get<T>() where T : class => _rig.Get<T>();

    /// <summary>Moves the camera so that exactly this rectangle is visible.</summary>
    public void LookAt(WmRect rect) => Viewport.UpdateVisibleRect(
        new(rect.X + 2, 0, rect.Y2), new(rect.X + 2, 0, rect.Y + 2), new(rect.X2, 0, rect.Y + 2), new(rect.X2, 0, rect.Y2 + 1));

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Serves every kind of entity. The flags in observers say who has to react to an addition or
    /// removal, and removeFromModel takes the entity's index, not its id.
    /// </summary>
    void Observe<T>(Action<uint> removeFromModel, Signal<T, int> added, Signal<T, int, bool> updated, Signal<T, int> removed)
        where T : AbstractWmPointOfInterest
    {
        added.AddListener((entity, observers) =>
        {
            Journal.Add($"+{entity.Id}");
            Shown.Add(entity.Id);
            // The tree changes silently here, as this code is already the reaction to a signal.
            if (observers.Includes(WmEntityObservers.Quadtree)) Tree.AddWithoutDispatchingSignal(entity);
        });
        updated.AddListener((entity, _, changedRenderable) => Journal.Add($"{(changedRenderable ? '!' : '~')}{entity.Id}"));
        // The journal notes each removal, whatever its flags. The three flags are checked
        // separately, so an entity can leave the view and the model and still stay in the tree.
        removed.AddListener((entity, observers) =>
        {
            Journal.Add($"-{entity.Id}");
            if (observers.Includes(WmEntityObservers.View)) Shown.Remove(entity.Id);
            if (observers.Includes(WmEntityObservers.Model)) removeFromModel(entity.GetIndex());
            if (observers.Includes(WmEntityObservers.Quadtree)) Tree.RemoveWithoutDispatchingSignal(entity);
        });
    }
}
