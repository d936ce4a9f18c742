/*
 * Links the loading of sectors with the entities that stand on them. Added and removed signals
 * keep the quad tree up to date, and when a sector is loaded or about to be unloaded, the tree is
 * asked for the entities in its rectangle so that they can be announced or withdrawn. The mapping
 * has to be loaded first, because that is when the tree is set up. The render height of the
 * player's city is tracked alongside, as it too depends on a loaded sector.
 */
using Tarvenor.Model.Cities;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Views;

// Keeps the quad tree filled, and shows and withdraws a sector's entities as it is loaded and unloaded.
public sealed partial class WmMediator
{
    /// <summary>
    /// Refilled by each call of GetElementsOfSector, which saves a new list per sector.
    /// </summary>
    readonly List<AbstractWmPointOfInterest> m_elementsInSectorCache = [];

    [Inject] public WmQuadTreeModel QuadTreeModel { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public MapDataSectorManagerInitializedSignal SectorManagerInitializedSignal { get; set; }
    [Inject] public WmSectorMappingLoadedSignal SectorMappingLoadedSignal { get; set; }
    [Inject] public MapDataSectorInitializedSignal SectorInitializedSignal { get; set; }
    [Inject] public MapDataSectorGettingUnloadedSignal SectorGettingUninitializedSignal { get; set; }
    [Inject] public PlayerCityPositionChangedSignal PlayerCityPositionChangedSignal { get; set; }
    [Inject] public WmCityAddedSignal CityAddedSignal { get; set; }
    [Inject] public WmCityRemovedSignal CityRemovedSignal { get; set; }
    [Inject] public WmDungeonAddedSignal DungeonAddedSignal { get; set; }
    [Inject] public WmDungeonRemovedSignal DungeonRemovedSignal { get; set; }
    [Inject] public WmAllianceBuildingAddedSignal AllianceBuildingAddedSignal { get; set; }
    [Inject] public WmAllianceBuildingRemovedSignal AllianceBuildingRemovedSignal { get; set; }
    [Inject] public WmThroneWarsLocationAddedSignal ThroneWarsLocationAddedSignal { get; set; }
    [Inject] public WmThroneWarsLocationRemovedSignal ThroneWarsLocationRemovedSignal { get; set; }
    [Inject] public WmFarmingGroundAddedSignal FarmingGroundAddedSignal { get; set; }
    [Inject] public WmFarmingGroundRemovedSignal FarmingGroundRemovedSignal { get; set; }
    [Inject] public WmMonsterAddedSignal MonsterAddedSignal { get; set; }
    [Inject] public WmMonsterRemovedSignal MonsterRemovedSignal { get; set; }

    /// <summary>
    /// Has to be called once on registration; without it neither the tree nor the sectors' entities
    /// are followed.
    /// </summary>
    void ListenToSectors()
    {
        Listen(SectorManagerInitializedSignal, OnSectorManagerInitialized);
        Listen(SectorMappingLoadedSignal, OnSectorMappingLoaded);
        Listen(SectorInitializedSignal, OnSectorInitialized);
        Listen(SectorGettingUninitializedSignal, OnSectorGettingUninitialized);
        Listen(PlayerCityPositionChangedSignal, _ => UpdatePlayerCityRenderHeight());
        KeepInQuadTree(CityAddedSignal, CityRemovedSignal);
        KeepInQuadTree(DungeonAddedSignal, DungeonRemovedSignal);
        KeepInQuadTree(AllianceBuildingAddedSignal, AllianceBuildingRemovedSignal);
        KeepInQuadTree(ThroneWarsLocationAddedSignal, ThroneWarsLocationRemovedSignal);
        KeepInQuadTree(FarmingGroundAddedSignal, FarmingGroundRemovedSignal);
        KeepInQuadTree(MonsterAddedSignal, MonsterRemovedSignal);
    }

    void KeepInQuadTree<T>(Signal<T, int> added, Signal<T, int> removed) where T : AbstractWmPointOfInterest
    {
        // The observers value says whom a signal is meant for. Signals without the Quadtree flag,
        // such as those meant only for the view, leave the tree alone.
        Listen(added, (entity, observers) =>
        {
            if (observers.Includes(WmEntityObservers.Quadtree)) QuadTreeModel.QuadTree.AddWithoutDispatchingSignal(entity);
        });
        Listen(removed, (entity, observers) =>
        {
            if (observers.Includes(WmEntityObservers.Quadtree)) QuadTreeModel.QuadTree.RemoveWithoutDispatchingSignal(entity);
        });
    }

    void OnSectorManagerInitialized()
    {
        // The sector index can be worked out from here on, even if the height has to wait for the
        // city's sector.
        UpdatePlayerCityRenderHeight();
        View.OnSectorManagerInitialized();
    }

    void OnSectorMappingLoaded()
    {
        Model.SectorMapping = SectorManagerModel.SectorMapping;
        // Uses the sector width, so it has to wait for the mapping.
        QuadTreeModel.Initialize(0, 0, 2 * SectorManagerModel.SectorWidth);
    }

    void OnSectorInitialized(int sectorIndex)
    {
        // Entities can be known before their sector is loaded, so they are announced again now
        // that there is ground to stand them on.
        foreach (var entity in GetElementsOfSector(sectorIndex)) entity.DispatchEntityAddedSignal(WmEntityObservers.ModelView);
        // Once the height is known, further sectors need not work it out again.
        if (!ViewModel.PlayerCityRenderHeightEvaluated) UpdatePlayerCityRenderHeight();
    }

    void OnSectorGettingUninitialized(int sectorIndex)
    {
        // Addresses the view only: the entities go out of sight with their sector.
        foreach (var entity in GetElementsOfSector(sectorIndex)) entity.DispatchEntityRemovedSignal(WmEntityObservers.View);
    }

    List<AbstractWmPointOfInterest> GetElementsOfSector(int sectorIndex)
    {
        // Turns the index into the sector's corner in map tiles, from which the search rectangle
        // starts.
        var offset = SectorManagerModel.GetSectorOffsetByIndex((ushort)sectorIndex);
        m_elementsInSectorCache.Clear();
        QuadTreeModel.QuadTree.GetPointOfInterests(new(offset.x, offset.y, SectorManagerModel.SectorWidth, SectorManagerModel.SectorHeight),
            m_elementsInSectorCache);
        // This is the shared list, valid until the next call. A listener that calls this method
        // again during a loop over it would break that loop.
        return m_elementsInSectorCache;
    }

    /// The height stays unknown until the city's sector is loaded.
    void UpdatePlayerCityRenderHeight()
    {
        var city = PlayerCityModel.Coordinates;
        bool hasMap = SectorManagerModel.IsInitialized;
        // Without a map no sector can be looked up, hence the marker value.
        ViewModel.PlayerCitySectorIndex = hasMap ? SectorManagerModel.GetSectorIndexByGlobalCoords(city) : WmViewModel.NO_SECTOR;
        // If the city has moved to a sector that is not loaded, the old height is dropped, and
        // OnSectorInitialized tries again with each sector that arrives.
        if (hasMap && View.IsSectorLoaded(city.x, city.y))
            ViewModel.PlayerCityRenderHeight = WmUnitConverter.ConvertLogicalToRenderHeight(View.GetGridPointHeight(city.x, city.y));
        else ViewModel.InvalidatePlayerCityRenderHeight();
    }
}
