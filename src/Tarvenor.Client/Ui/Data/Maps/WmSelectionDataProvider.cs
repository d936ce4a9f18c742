/*
 * Combines the selection of the user interface with the entities and sectors of the map. Questions
 * about the selection read the shared selection model, while those about a tile probe the entity
 * types through Find and then the blocked cells of the sector.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Maps;

/// <summary>Answers what is selected on the map, and what a tap on a tile would select.</summary>
public sealed class WmSelectionDataProvider : IWmSelectionDataProvider
{
    /// <summary>
    /// The order is the priority: the first type with an entity on the cell wins. Find never sees a
    /// type that is missing here.
    /// </summary>
    static readonly WmEntityType[] s_selectionOrder =
        [
            WmEntityType.City, WmEntityType.Dungeon, WmEntityType.FarmingGround, WmEntityType.Monster,
            WmEntityType.AllianceBuilding, WmEntityType.ThroneWarsLocation,
        ];

    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public IDynamicMapDataProvider Entities { get; set; }
    [Inject] public WmSectorManagerModel SectorManagerModel { get; set; }

    public WmEntityType GetSelectedEntityType() => SelectionModel.SelectedWmEntityType;
    public IntVector2 GetSelectedMapPosition() => SelectionModel.SelectedMapPosition;

    /// <summary>A building of an alliance may have been selected in a list, while the map does not show its tile.</summary>
    public MarchTarget GetSelectedTarget()
    {
        var (type, tile) = (GetSelectedEntityType(), GetSelectedMapPosition());
        // The entity on the map goes first; the building chosen in a list only supplies a missing
        // id.
        long? id = Entities.GetEntityOfType(type, tile)?.Id ?? (type == WmEntityType.AllianceBuilding ? SelectionModel.SelectedAllianceBuilding?.Id : null);
        return new(type, id ?? -1, tile);
    }

    public bool IsSelected(int x, int y) => SelectionModel.EntitySelected && SelectionModel.SelectedMapPosition.Equals(x, y);

    public AbstractWmPointOfInterest? GetEntity(int x, int y) => Find(x, y)?.Entity;
    public bool HasEntity(int x, int y) => Find(x, y) != null;
    /// <summary>
    /// Find is asked first, so an entity on a blocked cell still gives its own type. Without an
    /// entity, a free cell is Tile and a blocked one None.
    /// </summary>
    public WmEntityType GetEntityTypeAt(int x, int y) => Find(x, y)?.Type ?? (IsBlocked(x, y) ? WmEntityType.None : WmEntityType.Tile);

    public bool IsBlocked(int x, int y)
    {
        // A tile without a sector counts as blocked.
        if (SectorManagerModel.GetSector(x, y) is not { } sector) return true;
        SectorManagerModel.GetLocalCoordsByGlobalCoords(x, y, out ushort localX, out ushort localY);
        return sector.IsBlocked(localX, localY);
    }

    (WmEntityType Type, AbstractWmPointOfInterest Entity)? Find(int x, int y)
    {
        // An entity that is returned for the tile but does not occupy it is passed over, and the
        // next type is tried.
        foreach (var type in s_selectionOrder)
            if (Entities.GetEntityOfType(type, new(x, y)) is { } entity && entity.IsOccupyingCell(x, y)) return (type, entity);
        return null;
    }
}
