/*
 * Identifies each overlay, and its member names also form the scene names "Overlay." plus name, so
 * a renamed member needs a renamed scene to keep its loader.
 */
namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The small windows that open above the dialogs.</summary>
public enum OverlayType
{
    None = 0,
    ChangeName = 1,
    AllianceInfo = 2,
    Unboxing = 3,
    UseItem = 4,
    Trade = 5,
    RandomTeleport = 6,
    AffairsMarches = 7,
    CombineItems = 8,
    UnlockPremium = 9,
    UseMultipleItems = 10,
    BecomeVip = 11,
    MarchLimitReached = 12,
    ScheduledEventRewards = 13,
    ScheduledEventHowToGetPoints = 14,
    ParadeGroundMainPhase = 15,
    ParadeGroundPopup = 16,
    AllianceJoinBenefits = 17,
    AllianceJoinRewards = 18,
    BuyMultipleCraftingMaterial = 19,
    CrmInterstitial = 20,
    AssignTitle = 21,
    TitleInfo = 22,
    PalaceUpgrade = 23,
    /// <summary>
    /// One more than the highest value, 23.
    /// </summary>
    Count = 24,
}
