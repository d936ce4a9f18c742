/*
 * Stores the parameters that callers leave for screens, so that the two need not know each other.
 * Most are plain values that the opener writes and the screen reads; the mail and the guardian
 * also send a signal when they change, for screens that are already open. ResetSelections empties
 * many of them when the last dialog closes or the scene is switched. A value must therefore be
 * written after such a reset and before its screen reads it.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.Model.ContinuousEvents;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Menus;

namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Parameters for the next screen, set just before it opens.</summary>
public sealed partial class UiSelectionModel
{
    public static readonly int s_invalidId = -1;
    public static readonly string s_unselectedProfileNickName = "";

    [Inject] public UiSelectedMailChangedSignal SelectedMailChanged { get; set; }
    [Inject] public UiSelectedGuardianChangedSignal SelectedGuardianChangedSignal { get; set; }
    [Inject] public SelectedGuardian3dViewChangedSignal SelectedGuardian3DViewChangedSignal { get; set; }

    public UiActionButtonType SelectedActionButton { get; set; } = UiActionButtonType.Invalid;
    public UiBuildingType WantedBuildingType { get; set; }
    public AffairsSubscreen SelectedAffairsSubscreen { get; set; }
    public OptionsSectionMode SelectedOptionsSection { get; set; } = OptionsSectionMode.Options;
    public string SelectedMissionId { get; set; } = "";
    public ContinuousEventIdentifier SelectedEvent { get; set; }
    public string SelectedDivinePowerId { get; set; } = "";
    public string HelperArrowDivinePowerId { get; set; } = "";
    public UiTroopId SelectedTroopId { get; set; }

    public string ItemTargetId { get; set; } = "";
    public UiItemCategory ItemCategory { get; set; }
    public UiUseMultipleItemsOverlayData UseMultipleItemsOverlayData { get; } = new();

    public int SelectedPlayerId { get; set; }
    public string SelectedPlayerProfileNickName { get; set; } = s_unselectedProfileNickName;
    public UiLeaderboardSelectionData LeaderboardsSelectionData { get; } = new();

    public long SelectedMailId { get; private set; }
    public UiMailType SelectedMailScreen { get; set; }
    public string SelectedMailRecipient { get; set; } = "";

    /// <summary>
    /// The signal is sent only for a different guardian, and after the field is stored. The initial
    /// value goes straight to the backing field without running the setter, which matters because
    /// the signal is not injected yet at that time.
    /// </summary>
    public UniqueGuardianStruct SelectedGuardian
    {
        get;
        set
        {
            if (field.IsSame(value)) return;
            field = value;
            SelectedGuardianChangedSignal.Dispatch(value);
        }
    } = UniqueGuardianStruct.Null;
    /// <summary>
    /// The signal carries no argument, so the field is stored first and listeners read the new view
    /// from this property.
    /// </summary>
    public Guardian3DView? SelectedGuardianView
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            SelectedGuardian3DViewChangedSignal.Dispatch();
        }
    }
    public UiGuardianDetailVisitSource GuardianDetailVisitSource { get; set; }
    public UiGuardianGearSlot SelectedGuardianGearSlot { get; set; }
    public UiGuardianGearCategory SelectedGuardianGearCategory { get; set; }
    public int CraftingBookSelectionIndex { get; set; }

    public int SelectedAllianceId { get; set; }
    public long SelectedAllianceGiftId { get; set; }
    public AllianceSubScreenType SelectedAllianceSubScreen { get; set; }
    public bool SelectedAllianceSubScreenForceCloseButton { get; set; }
    public UiAllianceOverlaySelectionData AllianceOverlayData { get; } = new();

    public PaymentOfferType PaymentOfferType { get; set; }
    public string UsedShopTag { get; set; } = "";
    public string SelectedPaymentOfferId { get; set; } = "";
    public string SelectedOfferBackendProductId { get; set; } = "";

    /// <summary>
    /// Id and type are stored together before the signal, which is skipped only if both are
    /// unchanged. SelectedMailId has no public setter, so other classes choose a mail here;
    /// assigning SelectedMailScreen alone changes the type without a signal.
    /// </summary>
    public void SetSelectedMail(long id, UiMailType type)
    {
        if (id == SelectedMailId && type == SelectedMailScreen) return;
        (SelectedMailId, SelectedMailScreen) = (id, type);
        SelectedMailChanged.Dispatch(id, type);
    }

    /// <summary>Keeps the selection in the city and on the map, and the pages at which screens reopen.</summary>
    void ResetSelections()
    {
        SelectedTroopId = UiTroopId.INVALID;
        // Runs the setter, so listeners hear of it if a guardian was selected. The mail below is
        // cleared without its signal.
        SelectedGuardian = UniqueGuardianStruct.Null;
        GuardianDetailVisitSource = UiGuardianDetailVisitSource.Default;
        (SelectedMailId, SelectedMailScreen) = (s_invalidId, UiMailType.Invalid);
        (SelectedPlayerId, SelectedPlayerProfileNickName) = (s_invalidId, s_unselectedProfileNickName);
        // These strings are cleared to "" and not to null, since their types do not allow null.
        SelectedMailRecipient = SelectedDivinePowerId = HelperArrowDivinePowerId = ItemTargetId = "";
        SelectedAllianceSubScreen = AllianceSubScreenType.Invalid;
        MarchesPreventDetailsOverlay = false;
        ItemCategory = UiItemCategory.Invalid;
        WantedBuildingType = UiBuildingType.Invalid;
        // The data objects are emptied in place and not replaced, so code that holds a reference
        // to one sees the reset too. PreviousSelectedRallyId survives it.
        RallySelectionData.Reset();
        UseMultipleItemsOverlayData.Reset();
        ReinforcementsSelectionData.Reset();
        LeaderboardsSelectionData.Reset();
    }
}
