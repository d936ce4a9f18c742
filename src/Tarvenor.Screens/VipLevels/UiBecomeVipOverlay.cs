/*
 * Turns the restriction in a VipOverlayContext into a headline, a message and a confirm caption,
 * and on a click into the VIP page that helps. OnContextChanged writes the texts, while OnConfirm
 * reads the context again, so a new restriction needs a case in both.
 */
using Tarvenor.Model.Vip;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.VipLevels;

/// <summary>Says why the player cannot do something that VIPs can, and leads to where he gets what is missing.</summary>
public sealed class UiBecomeVipOverlay : UiView
{
    [Authored] public Text m_headline, m_message, m_confirmButtonText, m_vipLevel;
    [Authored] public UiButton m_confirmBtn, m_closeBtn;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_confirmBtn.SetClickCallback(OnConfirm);
        m_closeBtn.SetClickCallback(_ => Close());
    }

    protected override void OnContextChanged()
    {
        if (LocalContext is not VipOverlayContext context) return;
        // Shows the higher of the two levels: a player at 3 who needs 5 sees 5, while one at 7
        // whose VIP is not active sees 7.
        m_vipLevel.Value = UiTextTools.GetVipLevelName(Math.Max(context.m_unlockLevel, Data.PlayerDataProvider.GetVipLevel()));
        if (context.m_restriction == VipRestriction.VipNotActive)
            Show("base.vip.vip_inactive_header", UiTextTools.Localize("base.vip.vip_inactive_msg"), "base.vip.activate_vip_prompt");
        else if (context.m_restriction == VipRestriction.LevelTooLow)
            Show("base.vip.level_too_low_header", UiTextTools.Fill("base.vip.level_too_low_msg", UiTextTools.FormatVipLevel(context.m_unlockLevel)),
                "base.vip.level_up_vip_prompt");
    }

    static bool Close()
    {
        OverlayStack?.Close(OverlayType.BecomeVip, immediate: false);
        return true;
    }

    void Show(string headlineKey, string message, string confirmKey)
    {
        m_headline.Value = UiTextTools.Localize(headlineKey);
        m_message.Value = message;
        m_confirmButtonText.Value = UiTextTools.Localize(confirmKey);
    }

    bool OnConfirm(UiButton button)
    {
        // Too low a level leads to the items with points, any other restriction to those with
        // time. Without a context the tab is `Invalid`, which UiVip.OpenTab turns into the
        // bonuses. Choosing before Close keeps this independent of what closing does to the
        // context.
        var tab = LocalContext is not VipOverlayContext context ? VipTabType.Invalid
            : context.m_restriction == VipRestriction.LevelTooLow ? VipTabType.VipPoints
            : VipTabType.VipTime;
        Close();
        return DialogType.Vip.OpenDialog(new VipContext(tab), closeOthers: true);
    }
}
