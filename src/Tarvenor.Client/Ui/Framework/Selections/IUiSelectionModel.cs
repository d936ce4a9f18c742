using Tarvenor.CityScene.Guardians;
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Widgets.Menus;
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

    /// (-1, -1) once the player has let go of it.
    IntVector2 SelectedMapPosition { get; }
    int SelectedMapPositionX { get; }
    int SelectedMapPositionY { get; }
    WmEntityType SelectedWmEntityType { get; }
    /// Below 1 for none.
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

    /// What the watchtower lists.
    WmEntityType SelectedWatchtowerMode { get; set; }
    long SelectedBookmarkId { get; set; }
    /// The march at which the list of marches opens.
    long MarchesMarchId { get; set; }
    bool MarchesPreventDetailsOverlay { get; set; }
    UiRallySelectionData RallySelectionData { get; }
    UiReinforcementsSelectionData ReinforcementsSelectionData { get; }

    UiActionButtonType SelectedActionButton { get; set; }
    /// For it the player is led to an empty place.
    UiBuildingType WantedBuildingType { get; set; }
    AffairsSubscreen SelectedAffairsSubscreen { get; set; }
    OptionsSectionMode SelectedOptionsSection { get; set; }
    string SelectedMissionId { get; set; }
    ContinuousEventIdentifier SelectedEvent { get; set; }
    string SelectedDivinePowerId { get; set; }
    /// The power that an arrow points at.
    string HelperArrowDivinePowerId { get; set; }
    UiTroopId SelectedTroopId { get; set; }

    /// A slot, a troop, a chest or a guardian: what the next item is used on.
    string ItemTargetId { get; set; }
    UiItemCategory ItemCategory { get; set; }
    UiUseMultipleItemsOverlayData UseMultipleItemsOverlayData { get; }

    int SelectedPlayerId { get; set; }
    string SelectedPlayerProfileNickName { get; set; }
    UiLeaderboardSelectionData LeaderboardsSelectionData { get; }

    long SelectedMailId { get; }
    UiMailType SelectedMailScreen { get; set; }
    string SelectedMailRecipient { get; set; }
    /// Tells of it if it is another one.
    void SetSelectedMail(long id, UiMailType type);

    /// Tells of each change.
    UniqueGuardianStruct SelectedGuardian { get; set; }
    /// The selected guardian's figure on the stage. Tells of each change.
    Guardian3DView? SelectedGuardianView { get; set; }
    UiGuardianDetailVisitSource GuardianDetailVisitSource { get; set; }
    UiGuardianGearSlot SelectedGuardianGearSlot { get; set; }
    UiGuardianGearCategory SelectedGuardianGearCategory { get; set; }
    int CraftingBookSelectionIndex { get; set; }

    int SelectedAllianceId { get; set; }
    AllianceSubScreenType SelectedAllianceSubScreen { get; set; }
    /// The page closes the dialog, and does not lead back to another one.
    bool SelectedAllianceSubScreenForceCloseButton { get; set; }
    UiAllianceOverlaySelectionData AllianceOverlayData { get; }

    PaymentOfferType PaymentOfferType { get; set; }
    /// Empty for all products.
    string UsedShopTag { get; set; }
    string SelectedPaymentOfferId { get; set; }
    string SelectedOfferBackendProductId { get; set; }
}
