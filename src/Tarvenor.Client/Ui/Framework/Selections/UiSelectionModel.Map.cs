/*
 * Tracks what is selected on the world map, either a place with its entity type or a march by its
 * id. UpdateSelectedCoordinates drops the march, and SetSelectedMarchId drops the position, so the
 * two do not stay selected together. ClearSelectedEntity empties both and announces it. The rally,
 * reinforcement and other map parameters are stored beside this and do not follow it.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The selection on the world map.</summary>
public sealed partial class UiSelectionModel
{
    public static readonly IntVector2 s_unselectedMapPosition = new(-1, -1);

    [Inject] public WmUnselectEntitySignal WmUnselectEntitySignal { get; set; }
    [Inject] public WmSelectionClearedSignal WmSelectionClearedSignal { get; set; }

    public IntVector2 SelectedMapPosition { get; private set; }
    public int SelectedMapPositionX => SelectedMapPosition.x;
    public int SelectedMapPositionY => SelectedMapPosition.y;
    public WmEntityType SelectedWmEntityType { get; private set; }
    public long SelectedMarch { get; private set; } = -1;
    public bool EntitySelected => SelectedWmEntityType != WmEntityType.None;
    /// <summary>
    /// Neither ClearSelectedEntity nor ResetSelections touches this or the throne war location, so
    /// both keep their last value until they are set again.
    /// </summary>
    public AllianceBuildingTypeIdData? SelectedAllianceBuilding { get; private set; }
    public ThroneWarsLocationSelectionData SelectedThroneWarsLocation { get; private set; }

    public WmEntityType SelectedWatchtowerMode { get; set; }
    public long SelectedBookmarkId { get; set; }
    public long MarchesMarchId { get; set; }
    public bool MarchesPreventDetailsOverlay { get; set; }
    public UiRallySelectionData RallySelectionData { get; set; } = new();
    public UiReinforcementsSelectionData ReinforcementsSelectionData { get; set; } = new();

    public bool IsSelected(int x, int y) => IsSelected(new(x, y));
    public bool IsSelected(IntVector2 position) => position == SelectedMapPosition;
    public void SetSelectedAllianceBuilding(AllianceBuildingType type, long buildingId) => SelectedAllianceBuilding = new(type, buildingId);
    public void SetSelectedThroneWarsLocation(string locationId, long placeableId) => SelectedThroneWarsLocation = new(locationId, placeableId);

    public void UpdateSelectedCoordinates(int x, int y, WmEntityType type) => UpdateSelectedCoordinates(new(x, y), type);
    public void UpdateSelectedCoordinates(IntVector2 position, WmEntityType type)
    {
        SelectedMapPosition = position;
        SelectedWmEntityType = type;
        SelectedMarch = -1;
    }

    public void SetSelectedMarchId(long id)
    {
        // Sent while SelectedMarch still holds the old id. Going from march 7 to 12 or to 0 sends
        // it; selecting 7 again, or a march after a place, does not.
        if (SelectedWmEntityType == WmEntityType.March && id != SelectedMarch) WmUnselectEntitySignal.Dispatch();
        SelectedMarch = id;
        // Ids below 1 mean no march, so EntitySelected becomes false.
        SelectedWmEntityType = id < 1 ? WmEntityType.None : WmEntityType.March;
        SelectedMapPosition = s_unselectedMapPosition;
    }

    public void ClearSelectedEntity()
    {
        // The fields are emptied before the signal, so its listeners find nothing selected.
        UpdateSelectedCoordinates(s_unselectedMapPosition, WmEntityType.None);
        WmSelectionClearedSignal.Dispatch();
    }
}
