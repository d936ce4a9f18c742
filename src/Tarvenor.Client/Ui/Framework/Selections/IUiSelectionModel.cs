using Tarvenor.Core;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Selections;

/// What the player has chosen, and what the next screen is about.
public interface IUiSelectionModel
{
    /// -1 for none.
    int BuildingSlotId { get; set; }
    bool IsValidSlot { get; }
    UiBuildingType BuildingType { get; }
    int BuildingLevel { get; }
    PointOfInterestType SelectedPointOfInterestType { get; }
    /// The picked object of the city.
    SceneObject? Scenode { get; }
    bool IsInMoveMode { get; }
    void SetSelectionMode(UiSelectionMode mode);
    /// The same object again lets go of it, as does none.
    void NotifyScenodePicked(SceneObject? scenode, BuildingPickMode pickMode);
    void NotifySelectedBuildingChanged(int slotId);

    /// Remembers the chosen building while the player goes to one that must grow first.
    void PushCurrentSlotToRequirementsStack();
    /// -1 if nothing waits.
    int PeekRequirementsStack();
    int PopRequirementsStack();

    IntVector2 SelectedMapPosition { get; }
    WmEntityType SelectedWmEntityType { get; }
    /// Below 1 for none.
    long SelectedMarch { get; }
    bool EntitySelected { get; }
    bool IsSelected(IntVector2 position);
    void UpdateSelectedCoordinates(IntVector2 position, WmEntityType type);
    void SetSelectedMarchId(long id);
    void ClearSelectedEntity();

    UiActionButtonType SelectedActionButton { get; set; }
    int SelectedPlayerId { get; set; }
    string SelectedPlayerProfileNickName { get; set; }
    /// A slot, a troop, a chest or a guardian: what the next item is used on.
    string ItemTargetId { get; set; }
    string SelectedDivinePowerId { get; set; }
    /// For it the player is led to an empty place.
    UiBuildingType WantedBuildingType { get; set; }
    UiItemCategory ItemCategory { get; set; }
    UiUseMultipleItemsOverlayData UseMultipleItemsOverlayData { get; }
}
