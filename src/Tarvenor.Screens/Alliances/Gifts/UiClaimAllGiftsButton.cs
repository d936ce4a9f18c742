/*
 * Shows whether gifts can be claimed together and handles the click. UpdateContent derives the
 * look from the unlocked modifier and the gift counts, and runs again on gift or modifier events.
 * The click doesn't rely on that look: OnClaimAll checks the VIP level and the VIP time itself,
 * then either sends the order or opens the overlay that names the obstacle.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Gifts;

/// <summary>Claims all gifts at once, which only VIPs can do. For others it leads to the VIP dialog.</summary>
public sealed class UiClaimAllGiftsButton : UiServerDrivenView
{
    [Authored] public UiButton m_uiButton;
    [Authored] public ButtonPart m_look;
    /// <summary>The VIP level that the function requires.</summary>
    [Authored] public Text m_vipLevel;
    [Authored] public SceneObject m_canClaimContainer, m_allClaimedContainer, m_checkmark;
    [Authored] public Text m_noClaimableGiftsText;

    [Inject] public AllianceOrders Orders { get; set; }

    static int UnlockLevel => Data.VipDataProvider.GetUnlockLevel(UiModifierTarget.AllianceGiftMultiCollect);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Decides on colours only; the button stays clickable while locked, since the click then
        // leads to the VIP overlay.
        bool isUnlocked = Data.ModifierDataProvider.IsUnlocked(
            Shr.ModifierTarget.ModifierTarget_ALLIANCE_GIFT_MULTI_COLLECT, Shr.ModifierSource.ModifierSource_VIP);
        m_look.Kind = isUnlocked ? ButtonKind.Yellow : ButtonKind.DarkBlue;
        m_vipLevel.Value = UiTextTools.Fill("base.alliances.gifts_vip_level", UiTextTools.FormatVipLevel(UnlockLevel));
        m_vipLevel.Color = isUnlocked ? Theme.Positive : Theme.Sand300;
        // Three states follow from the two counts: something to claim, everything claimed
        // (checkmark and its text), or nothing there at all. With 2 claimable and 3 claimed gifts,
        // the claim container wins, although checkmark and text are set as well.
        bool canClaim = Data.AllianceDataProvider.GetClaimableGiftCount() > 0, hasClaimed = Data.AllianceDataProvider.GetClaimedGiftCount() > 0;
        m_canClaimContainer.SetActive(canClaim);
        m_allClaimedContainer.SetActive(!canClaim);
        m_checkmark.SetActive(hasClaimed);
        m_noClaimableGiftsText.Value = UiTextTools.Localize(hasClaimed ? "base.alliances.gifts_claimed" : "base.alliances.no_claimable_gifts");
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceGiftsData | UiLogicEventType.ModifiersData);
        m_uiButton.SetClickCallback(OnClaimAll);
        m_uiButton.SetOrder(AllianceOrders.ClaimGiftsKey);
    }

    bool OnClaimAll(UiButton button)
    {
        // Read once, so that the check and the overlay use the same level.
        int level = UnlockLevel;
        bool isLevelTooLow = Data.PlayerDataProvider.GetVipLevel() < level;
        if (!isLevelTooLow && Data.VipDataProvider.IsActive()) return Orders.ClaimAllGifts();
        // A level that is too low takes precedence over inactive VIP time: level 3 of 5 without
        // active VIP reports LevelTooLow. Without an overlay stack nothing opens, and the result
        // is false all the same.
        OverlayStack?.Push(OverlayType.BecomeVip, new VipOverlayContext(isLevelTooLow ? VipRestriction.LevelTooLow : VipRestriction.VipNotActive, level));
        return false;
    }
}
