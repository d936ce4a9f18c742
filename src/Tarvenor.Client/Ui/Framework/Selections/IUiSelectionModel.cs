using Tarvenor.CityScene.Guardians;
using Tarvenor.Core;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The player's current selection, and the parameters for the next screen.</summary>
public interface IUiSelectionModel
{
    /// <summary>-1 for none.</summary>
    int BuildingSlotId { get; set; }
    bool IsValidSlot { get; }
    UiBuildingType BuildingType { get; }
    int BuildingLevel { get; }
    PointOfInterestType SelectedPointOfInterestType { get; }
    /// <summary>The selected object in the city.</summary>
    SceneObject? Scenode { get; }
    bool IsInMoveMode { get; }
    void SetSelectionMode(UiSelectionMode mode);
    /// <summary>The player has tapped an object of the city, or nothing. This deselects what is selected already, and moves buildings in move mode.</summary>
    void NotifyScenodePicked(SceneObject? scenode, BuildingPickMode pickMode);
    /// <summary>Selects a building or an empty place without a tap, which ends a move. Returns false if the city has no such slot.</summary>
    bool SelectSlot(int slotId);
    /// <summary>Selects nothing in the city, which ends a move.</summary>
    void Deselect();
    void NotifySelectedBuildingChanged(int slotId);

    /// <summary>Remembers the selected building while the player upgrades another one that it requires.</summary>
    void PushCurrentSlotToRequirementsStack();
    /// <summary>-1 if no building waits for another one.</summary>
    int PeekRequirementsStack();
    int PopRequirementsStack();

    /// <summary>(-1, -1) if no tile is selected.</summary>
    IntVector2 SelectedMapPosition { get; }
    int SelectedMapPositionX { get; }
    int SelectedMapPositionY { get; }
    WmEntityType SelectedWmEntityType { get; }
    /// <summary>Less than 1 if no march is selected.</summary>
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

    /// <summary>The kind of objects that the watchtower lists.</summary>
    WmEntityType SelectedWatchtowerMode { get; set; }
    long SelectedBookmarkId { get; set; }
    /// <summary>The march that the march list scrolls to when it opens.</summary>
    long MarchesMarchId { get; set; }
    bool MarchesPreventDetailsOverlay { get; set; }
    UiRallySelectionData RallySelectionData { get; set; }
    UiReinforcementsSelectionData ReinforcementsSelectionData { get; set; }

    UiActionButtonType SelectedActionButton { get; set; }
    /// <summary>The building type for which the player is looking for an empty slot.</summary>
    UiBuildingType WantedBuildingType { get; set; }
    AffairsSubscreen SelectedAffairsSubscreen { get; set; }
    OptionsSectionMode SelectedOptionsSection { get; set; }
    string SelectedMissionId { get; set; }
    ContinuousEventIdentifier SelectedEvent { get; set; }
    string SelectedDivinePowerId { get; set; }
    /// <summary>The divine power that the helper arrow points at.</summary>
    string HelperArrowDivinePowerId { get; set; }
    UiTroopId SelectedTroopId { get; set; }

    /// <summary>What the next item is used on: the id of a slot, troop, chest, guardian or march.</summary>
    string ItemTargetId { get; set; }
    UiItemCategory ItemCategory { get; set; }
    UiUseMultipleItemsOverlayData UseMultipleItemsOverlayData { get; }

    int SelectedPlayerId { get; set; }
    string SelectedPlayerProfileNickName { get; set; }
    UiLeaderboardSelectionData LeaderboardsSelectionData { get; }

    long SelectedMailId { get; }
    UiMailType SelectedMailScreen { get; set; }
    string SelectedMailRecipient { get; set; }
    /// <summary>Dispatches a signal if the selected mail changes.</summary>
    void SetSelectedMail(long id, UiMailType type);

    /// <summary>Dispatches a signal at each change.</summary>
    UniqueGuardianStruct SelectedGuardian { get; set; }
    /// <summary>The selected guardian's 3D model. Dispatches a signal at each change.</summary>
    Guardian3DView? SelectedGuardianView { get; set; }
    UiGuardianDetailVisitSource GuardianDetailVisitSource { get; set; }
    UiGuardianGearSlot SelectedGuardianGearSlot { get; set; }
    UiGuardianGearCategory SelectedGuardianGearCategory { get; set; }
    int CraftingBookSelectionIndex { get; set; }

    /// <summary>The page about an alliance does not read it: it is opened with an `AllianceInfoContext`.</summary>
    int SelectedAllianceId { get; set; }
    AllianceSubScreenType SelectedAllianceSubScreen { get; set; }
    /// <summary>If true, the page's close button closes the dialog instead of going back.</summary>
    bool SelectedAllianceSubScreenForceCloseButton { get; set; }
    UiAllianceOverlaySelectionData AllianceOverlayData { get; }

    PaymentOfferType PaymentOfferType { get; set; }
    /// <summary>Empty for all products.</summary>
    string UsedShopTag { get; set; }
    string SelectedPaymentOfferId { get; set; }
    string SelectedOfferBackendProductId { get; set; }
}
