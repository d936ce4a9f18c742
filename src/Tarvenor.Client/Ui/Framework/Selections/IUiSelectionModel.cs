using Tarvenor.CityScene.Guardians;
using Tarvenor.Core;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Ui.Framework.Selections;

/// The player's current selection, and the parameters for the next screen.
public interface IUiSelectionModel
{
    /// -1 for none.
    int BuildingSlotId { get; set; }
    bool IsValidSlot { get; }
    UiBuildingType BuildingType { get; }
    int BuildingLevel { get; }
    PointOfInterestType SelectedPointOfInterestType { get; }
    /// The selected object in the city.
    SceneObject? Scenode { get; }
    bool IsInMoveMode { get; }
    void SetSelectionMode(UiSelectionMode mode);
    /// The player has tapped an object of the city, or nothing. This deselects what is selected already, and moves buildings in move mode.
    void NotifyScenodePicked(SceneObject? scenode, BuildingPickMode pickMode);
    /// Selects a building or an empty place without a tap, which ends a move. Returns false if the city has no such slot.
    bool SelectSlot(int slotId);
    /// Selects nothing in the city, which ends a move.
    void Deselect();
    void NotifySelectedBuildingChanged(int slotId);

    /// Remembers the selected building while the player upgrades another one that it requires.
    void PushCurrentSlotToRequirementsStack();
    /// -1 if no building waits for another one.
    int PeekRequirementsStack();
    int PopRequirementsStack();

    /// (-1, -1) if no tile is selected.
    IntVector2 SelectedMapPosition { get; }
    int SelectedMapPositionX { get; }
    int SelectedMapPositionY { get; }
    WmEntityType SelectedWmEntityType { get; }
    /// Less than 1 if no march is selected.
    long SelectedMarch { get; }
    bool EntitySelected { get; }
    AllianceBuildingTypeIdData? SelectedAllianceBuilding { get; }
    ThroneWarsLocationSelectionData SelectedThroneWarsLocation { get; }
    bool IsSelected(int x, int y);
    bool IsSelected(IntVector2 position);
    void UpdateSelectedCoordinates(int x, int y, WmEntityType type);
    void UpdateSelectedCoordinates(IntVector2 position, WmEntityType type);
    void SetSelectedMarchId(long id);
    void SetSelectedAllianceBuilding(AllianceBuildingType type, long buildingId);
    void SetSelectedThroneWarsLocation(string locationId, long placeableId);
    void ClearSelectedEntity();

    /// The kind of objects that the watchtower lists.
    WmEntityType SelectedWatchtowerMode { get; set; }
    long SelectedBookmarkId { get; set; }
    /// The march that the march list scrolls to when it opens.
    long MarchesMarchId { get; set; }
    bool MarchesPreventDetailsOverlay { get; set; }
    UiRallySelectionData RallySelectionData { get; set; }
    UiReinforcementsSelectionData ReinforcementsSelectionData { get; set; }

    UiActionButtonType SelectedActionButton { get; set; }
    /// The building type for which the player is looking for an empty slot.
    UiBuildingType WantedBuildingType { get; set; }
    AffairsSubscreen SelectedAffairsSubscreen { get; set; }
    OptionsSectionMode SelectedOptionsSection { get; set; }
    string SelectedMissionId { get; set; }
    ContinuousEventIdentifier SelectedEvent { get; set; }
    string SelectedDivinePowerId { get; set; }
    /// The divine power that the helper arrow points at.
    string HelperArrowDivinePowerId { get; set; }
    UiTroopId SelectedTroopId { get; set; }

    /// What the next item is used on: the id of a slot, troop, chest, guardian or march.
    string ItemTargetId { get; set; }
    UiItemCategory ItemCategory { get; set; }
    UiUseMultipleItemsOverlayData UseMultipleItemsOverlayData { get; }

    int SelectedPlayerId { get; set; }
    string SelectedPlayerProfileNickName { get; set; }
    UiLeaderboardSelectionData LeaderboardsSelectionData { get; }

    long SelectedMailId { get; }
    UiMailType SelectedMailScreen { get; set; }
    string SelectedMailRecipient { get; set; }
    /// Dispatches a signal if the selected mail changes.
    void SetSelectedMail(long id, UiMailType type);

    /// Dispatches a signal at each change.
    UniqueGuardianStruct SelectedGuardian { get; set; }
    /// The selected guardian's 3D model. Dispatches a signal at each change.
    Guardian3DView? SelectedGuardianView { get; set; }
    UiGuardianDetailVisitSource GuardianDetailVisitSource { get; set; }
    UiGuardianGearSlot SelectedGuardianGearSlot { get; set; }
    UiGuardianGearCategory SelectedGuardianGearCategory { get; set; }
    int CraftingBookSelectionIndex { get; set; }

    /// The page about an alliance does not read it: it is opened with an `AllianceInfoContext`.
    int SelectedAllianceId { get; set; }
    AllianceSubScreenType SelectedAllianceSubScreen { get; set; }
    /// If true, the page's close button closes the dialog instead of going back.
    bool SelectedAllianceSubScreenForceCloseButton { get; set; }
    UiAllianceOverlaySelectionData AllianceOverlayData { get; }

    PaymentOfferType PaymentOfferType { get; set; }
    /// Empty for all products.
    string UsedShopTag { get; set; }
    string SelectedPaymentOfferId { get; set; }
    string SelectedOfferBackendProductId { get; set; }
}
