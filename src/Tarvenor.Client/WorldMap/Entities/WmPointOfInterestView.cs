using Tarvenor.Core;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Views;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Base class of the views that decide what is drawn for the entities of one kind: the renderable on the tile, and the decorations above it.
/// Decorations are kept by tile, and only while the tile draws the entity.</summary>
public abstract class WmPointOfInterestView(WmEntityType entityType, EntityFlags kind) : View
{
    [Authored] public WmPoolMgr m_poolManager;
    /// <summary>Heights above the ground, in tiles. Loot starts at its own offset above the name plate.</summary>
    [Authored] public float m_unitMarkerOffset, m_buildingMarkerOffset, m_lootEffectOffset;

    readonly Dictionary<long, WmUnitMarker> m_unitMarkers = [];
    readonly Dictionary<long, WmBuildingMarker> m_buildingMarker = [];

    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }

    public WmEntityType GetEntityType() => entityType;

    /// <summary>Called by a sector's renderer when a tile that carries an entity of this kind starts or stops being drawn.</summary>
    public abstract void EnableMarker(int globalX, int globalZ, bool enable);

    public virtual bool IsSelected(AbstractWmPointOfInterest entity) =>
        SelectionModel.EntitySelected && SelectionModel.SelectedWmEntityType == entityType
        && entity.IsOccupyingCell(SelectionModel.SelectedMapPositionX, SelectionModel.SelectedMapPositionY);

    public WmUnitMarker? GetUnitMarker(IntVector2 tile) => m_unitMarkers.GetValueOrDefault(KeyOf(tile));
    public WmBuildingMarker? GetBuildingMarker(IntVector2 tile) => m_buildingMarker.GetValueOrDefault(KeyOf(tile));

    /// <summary>Lets a loot label rise from the tile, if its sector is loaded.</summary>
    public void DisplayChanges(IntVector2 tile, WmEntityChangeData change)
    {
        if (!GetRenderPosition(tile, out var position)) return;
        var effect = m_poolManager.GetLootEffect();
        effect.Initialize(UnitMarkerPosition(position));
        effect.Fire(m_poolManager, change, m_lootEffectOffset);
    }

    /// <summary>Where the tile's entity stands, or would stand. False if the sector is not loaded.</summary>
    public bool GetRenderPosition(IntVector2 tile, out Vector3 position)
    {
        position = default;
        if (GetRenderer(tile, out var local) is not { GridData: { } grid } renderer) return false;
        var area = renderer.GetRenderable(local.x, local.y) as WmAreaObject;
        float height = WmUnitConverter.ConvertLogicalToRenderHeight(grid.GetGridPointHeight(local.x, local.y));
        position = new(tile.x + (area?.GetOffsetX() ?? WmEntityRenderable.OffsetX), height, tile.y + (area?.GetOffsetZ() ?? WmEntityRenderable.OffsetY));
        return true;
    }

    public virtual void ResetMap() => ReleaseAllUnitMarkers();

    protected static long KeyOf(IntVector2 tile) => WmUtils.GetLookupKey(tile);

    /// <summary>Half of the way goes up and half away from the camera.
    /// That is straight up in the picture, so the gap is the same all over the screen.</summary>
    protected static Vector3 Above(Vector3 ground, float height) => ground + new Vector3(0, height / 2, height / 2);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        WmRenderer.SetPointOfInterestView(entityType, this);
    }

    protected override void OnDisabled()
    {
        WmRenderer.RemovePointOfInterestView(entityType);
        base.OnDisabled();
    }

    /// <summary>Null if the tile's sector is not loaded.</summary>
    protected WmRenderer? GetRenderer(IntVector2 tile, out IntVector2 local)
    {
        var renderer = SectorManagerModel.GetSector(tile.x, tile.y) is { IsLoaded: true } sector ? sector.m_renderer : null;
        local = tile - (renderer?.SectorOffset ?? default);
        return renderer;
    }

    /// <summary>Null unless the tile is drawn with an entity of this kind.</summary>
    protected WmObject? GetRenderable(IntVector2 tile) =>
        GetRenderer(tile, out var local)?.GetRenderable(local.x, local.y) is { } drawn && drawn.TypeTag == kind ? drawn : null;

    protected bool HasPointOfInterest(IntVector2 tile) => GetRenderer(tile, out var local)?.HasEntity(kind, local.x, local.y) == true;
    protected void UpdatePointOfInterest(IntVector2 tile) => GetRenderer(tile, out var local)?.UpdateEntity(kind, local.x, local.y);
    protected void RemovePointOfInterest(IntVector2 tile) => GetRenderer(tile, out var local)?.ClearEntity(kind, local.x, local.y);

    /// <summary>The plate that the tile has, or else a new one. It replaces the level flag, because it shows the level too.</summary>
    protected WmUnitMarker AddUnitMarker(IntVector2 tile)
    {
        ReleaseBuildingMarker(tile);
        var marker = GetUnitMarker(tile) ?? (m_unitMarkers[KeyOf(tile)] = m_poolManager.GetUnitMarker());
        marker.Tile = tile;
        return marker;
    }

    /// <summary>The level flag that the tile has, or else a new one. It replaces the plate.</summary>
    protected WmBuildingMarker AddBuildingMarker(IntVector2 tile)
    {
        ReleaseUnitMarker(tile);
        var marker = GetBuildingMarker(tile) ?? (m_buildingMarker[KeyOf(tile)] = m_poolManager.GetBuildingMarker());
        marker.Tile = tile;
        return marker;
    }

    protected Vector3 UnitMarkerPosition(Vector3 ground) => Above(ground, m_unitMarkerOffset);
    protected Vector3 BuildingMarkerPosition(Vector3 ground) => Above(ground, m_buildingMarkerOffset);

    protected void ReleaseUnitMarker(IntVector2 tile)
    {
        if (m_unitMarkers.Remove(KeyOf(tile), out var marker)) m_poolManager.ReleaseUnitMarker(marker);
    }

    /// <summary>Needs no entity, so it also works for one that has left the model already.</summary>
    protected virtual void ReleaseDecorations(IntVector2 tile)
    {
        ReleaseUnitMarker(tile);
        ReleaseBuildingMarker(tile);
    }

    void ReleaseBuildingMarker(IntVector2 tile)
    {
        if (m_buildingMarker.Remove(KeyOf(tile), out var marker)) m_poolManager.ReleaseBuildingMarker(marker);
    }

    void ReleaseAllUnitMarkers()
    {
        foreach (var marker in m_unitMarkers.Values) m_poolManager.ReleaseUnitMarker(marker);
        m_unitMarkers.Clear();
    }
}
