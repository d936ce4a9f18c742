/*
 * Tells the player why something is not possible and, where there is a remedy, offers the way to
 * it. The march limit is shown in an overlay; the other messages use the general box through
 * OfferWay, ShowInfo or ShowDialog. OfferWay is the common form for a message with one leading
 * button, and the messages about goods use it too.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Unlocks;
using Callback = Tarvenor.Ui.Framework.Boxes.UiMessageBox.Callback;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Messages with a button that leads to the remedy.</summary>
public sealed partial class UiMessageBoxManager
{
    [Inject] public UiGoToDivinePowerSignal GoToDivinePowerSignal { get; set; }
    [Inject] public ExtraMarchUnlockViewModel ExtraMarchUnlockViewModel { get; set; }

    /// <summary>
    /// The offer needs an item that adds a march, and it is dropped while an item already boosts
    /// the march amount, even if the other conditions hold.
    /// </summary>
    static bool CanOfferExtraMarch =>
        Data.ExtendedMarchDataProvider.IsMarchCountMaxReached() && Data.ExtendedMarchDataProvider.ShouldPromotePremiumMarches()
        && Data.ItemsDataProvider.GetAnyItemIdWithEffect(UiItemEffectType.AddExtraMarch) != ""
        && !Data.ModifierDataProvider.IsBoostedByItem(UiModifierTarget.MarchAmount, out _);

    public void ShowMarchLimitReached()
    {
        if (CanOfferExtraMarch) OverlayStack?.Push(OverlayType.UnlockPremium, new UiPremiumUnlockContext(ExtraMarchUnlockViewModel));
        else OverlayStack?.Push(OverlayType.MarchLimitReached, null);
    }

    /// <summary>The button leads to the divine power that unlocks another preset.</summary>
    public void ShowMarchPresetLocked()
    {
        const string title = "base.setuparmy.title_preset_locked_hint", body = "base.setuparmy.body_preset_locked_hint";
        // Without a next power there is nowhere to lead to, so the same text appears as a plain
        // notice.
        if (Data.DivinePowersDataProvider.GetNextExtraMarchPresetDivinePower() is not { } power) ShowInfo(title, body);
        else OfferWay(title, body, localize: true, "base.ui.unlock_preset", () => GoToDivinePowerSignal.Dispatch(power));
    }

    /// <summary>A shield is not available while the player holds other players' guardians captive.</summary>
    public void ShowSetGuardiansFreeToShield(Callback confirmCallBk)
    {
        // The number is part of the text, so the text is fetched with useCache off; a cached one
        // could name an earlier count.
        int captives = Data.GuardianDataProvider.GetAllEnemyGuardians().Count;
        ShowDialog(UiTextTools.Localize("base.errors.headline"),
            UiTextTools.Localize("base.obelisk.shield_impossible_guardian_captured", useCache: false, captives),
            "base.guardians.set_free", "", confirmCallBk, null, negative: true, localize: false);
    }

    /// <summary>
    /// Option B has no callback and only closes the box. As the type is YesNo, a tap beside the box
    /// makes it flash and does not count as an answer.
    /// </summary>
    void OfferWay(string headline, string message, bool localize, string buttonKey, Action go) => Open(headline, message, localize, negative: false, new()
    {
        m_type = MessageBoxType.YesNo,
        m_overrideButtonStyle = true,
        m_optionAButton = ButtonKind.LightBlue,
        m_optionBButton = ButtonKind.DarkBlue,
        m_optionAButtonText = TextOrNone(buttonKey),
        m_optionACallback = _ =>
        {
            // The box is already closed at this point, so the action may open another message in
            // it.
            go();
            return true;
        },
    });
}
