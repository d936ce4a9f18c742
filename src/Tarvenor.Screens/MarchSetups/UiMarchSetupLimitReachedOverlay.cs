/*
 * UpdateContent closes the overlay as soon as a march is free again; otherwise it offers up to two
 * ways to a further march, a divine power and a VIP level. Each way has a container that is hidden
 * when it leads nowhere, and a button that closes the overlay before it goes there. Nothing is
 * stored between updates: counts and offers are read from the data providers each time.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.MarchSetups;

/// <summary>Tells the player whose marches are all out how he can get another one.</summary>
public sealed class UiMarchSetupLimitReachedOverlay : UiServerDrivenView
{
    const string LOCA_DIVINE_POWER_HINT = "base.setuparmy.marchLimitReached_goto_temple_text";
    const string LOCA_VIP_HINT = "base.setuparmy.marchLimitReached_goto_vip_text";

    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }

    [Authored] public SceneObject m_marchLimitOverdrawnWarning;
    [Authored] public SceneObject m_divinePowerContainer, m_vipContainer;
    [Authored] public Text m_divinePowerText, m_vipText;
    [Authored] public UiButton m_divinePowerButton, m_vipButton, m_okButton;

    static int Running => Data.ExtendedMarchDataProvider.GetCurrentLimitRelevantMarchesCount();
    static int Limit => Data.MarchDataProvider.GetMaxConcurrentMarchCount();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Comes first, because the hints below make sense only while the limit is reached.
        if (!Data.ExtendedMarchDataProvider.IsMarchCountMaxReached())
        {
            Close();
            return;
        }
        string? power = Data.DivinePowersDataProvider.GetNextExtraMarchDivinePower();
        m_divinePowerContainer.SetActive(!string.IsNullOrEmpty(power));
        if (!string.IsNullOrEmpty(power)) m_divinePowerText.Value = UiTextTools.Fill(LOCA_DIVINE_POWER_HINT, UiTextTools.GetBuildingName(BuildingOf(power)));

        int vip = GetNeededVipLevel();
        // The level alone is not enough: the hint also stays hidden when premium marches are not
        // to be promoted.
        m_vipContainer.SetActive(vip > 0 && Data.ExtendedMarchDataProvider.ShouldPromotePremiumMarches());
        if (vip > 0) m_vipText.Value = UiTextTools.Fill(LOCA_VIP_HINT, UiTextTools.GetVipLevelName(vip));
        // Only for more marches than allowed, such as 5 of 4; at 4 of 4 the warning stays hidden.
        m_marchLimitOverdrawnWarning.SetActive(Running > Limit);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.ModifiersData | UiLogicEventType.ExtendedMarchData);
        m_okButton.SetClickCallback(_ => Close());
        m_divinePowerButton.SetClickCallback(_ => OnDivinePowerClick());
        m_vipButton.SetClickCallback(_ => OnVipClick());
    }

    static UiBuildingType BuildingOf(string power) => UiEnumHelper.GetBuildingTypeForDivinePowerGroup(Data.DivinePowersDataProvider.GetGroup(power));

    /// <summary>The level that brings one march more than are running; -1 if none does.</summary>
    static int GetNeededVipLevel()
    {
        var features = Data.StartupDataModel.VipFeatures;
        int over = Running - Limit;
        if (!Data.VipDataProvider.IsActive()) return features.GetUnlockLevelForAdditionalMarch(over);
        var bonus = features.GetVipModifier(Data.PlayerDataProvider.GetVipLevel(), UiModifierTarget.MarchAmount, ignoreLocked: false);
        // With 5 marches out, a limit of 4 and a VIP bonus of 2, this asks for 2 + 1 = 3; without
        // active VIP the call above asks for 1. A missing bonus counts as 0. Rounding comes before
        // the cast, which would otherwise turn 1.99 into 1.
        return features.GetUnlockLevelForAdditionalMarch((int)MathF.Round(bonus?.AbsoluteBonus ?? 0) + over);
    }

    bool OnDivinePowerClick()
    {
        // Asked again at the click, as the power may have changed since the last update; without
        // one the overlay stays open.
        if (Data.DivinePowersDataProvider.GetNextExtraMarchDivinePower() is not { Length: > 0 } power) return false;
        Close();
        // Set before the signal is sent, so that whoever reacts to it already finds the power
        // selected.
        SelectionModel.SelectedDivinePowerId = SelectionModel.HelperArrowDivinePowerId = power;
        GoToBuildingSignal.Dispatch(BuildingOf(power), UiActionButtonType.VisitBuilding);
        return true;
    }

    bool OnVipClick()
    {
        Close();
        return DialogType.Vip.OpenDialog(new VipContext(VipTabType.VipFeatures), closeOthers: true);
    }

    static bool Close()
    {
        OverlayStack?.Close(OverlayType.MarchLimitReached, immediate: false);
        return true;
    }
}
