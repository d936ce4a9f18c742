using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Ui.Framework.Boxes;

/// News that come with the way to what helps.
public sealed partial class UiMessageBoxManager
{
    [Inject] public UiGoToDivinePowerSignal GoToDivinePowerSignal { get; set; }
    [Inject] public ExtraMarchUnlockViewModel ExtraMarchUnlockViewModel { get; set; }

    static bool CanOfferExtraMarch =>
        Data.ExtendedMarchDataProvider.IsMarchCountMaxReached() && Data.ExtendedMarchDataProvider.ShouldPromotePremiumMarches()
        && Data.ItemsDataProvider.GetAnyItemIdWithEffect(UiItemEffectType.AddExtraMarch) != ""
        && !Data.ModifierDataProvider.IsBoostedByItem(UiModifierTarget.MarchAmount, out _);

    /// For whatever the player can ask for, but not have yet.
    /// <param name="screen">A member of `DialogType` or `OverlayType`.</param>
    public void ShowNotOpenYet<T>(T screen) where T : struct, Enum
    {
        string title = $"base.title.{screen}";      // screens without a top bar have none
        ShowInfo(LocalizationManager.KeyExists(title) ? title : "base.ui.not_open_yet", "base.ui.not_open_yet_description", localize: true);
    }

    public void ShowMarchLimitReached()
    {
        if (CanOfferExtraMarch) OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(ExtraMarchUnlockViewModel));
        else if (OverlayStack?.Exists(OverlayType.MarchLimitReached) == true) OverlayStack.Push(OverlayType.MarchLimitReached, null);
        else ShowInfo("base.title.MarchLimitReached", "base.setuparmy.body_march_limit_reached");
    }

    /// Leads to the power that brings one more preset.
    public void ShowMarchPresetLocked()
    {
        string? power = Data.DivinePowersDataProvider.GetNextExtraMarchPresetDivinePower();
        OfferWay("base.setuparmy.title_preset_locked_hint", "base.setuparmy.body_preset_locked_hint", localize: true, "base.ui.unlock_preset",
            power != null && DialogManager?.Exists(DialogType.BuildingTemple) == true, () => GoToDivinePowerSignal.Dispatch(power!));
    }

    /// Who holds guardians of others captive gets no shield.
    public void ShowSetGuardiansFreeToShield(Callback confirmCallBk)
    {
        int captives = Data.GuardianDataProvider.GetAllEnemyGuardians().Count;
        ShowDialog(UiTextTools.Localize("base.errors.headline"),
            UiTextTools.Localize("base.obelisk.shield_impossible_guardian_captured", useCache: false, captives),
            "base.guardians.set_free", "", confirmCallBk, null, negative: true, localize: false);
    }

    /// A way that leads nowhere yet is not offered: then there are only the news.
    void OfferWay(string headline, string message, bool localize, string buttonKey, bool isOpen, Action go)
    {
        if (!isOpen)
        {
            ShowInfo(headline, message, localize: localize);
            return;
        }
        Open(headline, message, localize, negative: false, new()
        {
            m_type = MessageBoxType.YesNo,
            m_overrideButtonStyle = true,
            m_optionAButton = ButtonKind.LightBlue,
            m_optionBButton = ButtonKind.DarkBlue,
            m_optionAButtonText = TextOrNone(buttonKey),
            m_optionACallback = _ =>
            {
                go();
                return true;
            },
        });
    }
}
