/*
 * Turns MessageBoxParameters into the look of the foot. The public Show picks visibility, caption
 * and kind for each button, and the private Show applies them to one. The box is set up completely
 * on each call, so nothing shown earlier lingers.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Sets a message box's buttons: which are visible, their captions, and their kinds. By default the confirming button is green, or red in the
/// negative style.</summary>
static class MessageBoxButtons
{
    public static void Show(UiMessageBox box, in MessageBoxParameters p)
    {
        bool hasOptions = p.HasOptions;
        bool wantsB = p.m_type == MessageBoxType.ThreeOptions;      // a tap beside the box answers so, too
        var wanted = p.m_disabledStyle ? ButtonKind.Red : ButtonKind.Green;
        // YesNo gives A green and B dark blue; ThreeOptions gives A light blue, B green and C dark
        // blue. The negative style turns the green one red.
        var other = p.m_type == MessageBoxType.YesNo ? ButtonKind.DarkBlue : ButtonKind.LightBlue;
        bool given = p.m_overrideButtonStyle;
        // A paid option A is shown by the instant button, which takes the place of the plain one.
        bool isPaid = hasOptions && given && p.m_optionAButton == ButtonKind.Instant;
        Show(box.m_btOk, p.m_type == MessageBoxType.OkOnly, p.m_okButtonText, UiMessageBox.LOCA_BT_OK, given ? p.m_okButton : ButtonKind.Green);
        Show(box.m_btOptionA, hasOptions && !isPaid, p.m_optionAButtonText, UiMessageBox.LOCA_BT_YES, given ? p.m_optionAButton : wantsB ? other : wanted);
        Show(box.m_btOptionB, hasOptions, p.m_optionBButtonText, UiMessageBox.LOCA_BT_NO, given ? p.m_optionBButton : wantsB ? wanted : other);
        Show(box.m_btOptionC, p.m_type == MessageBoxType.ThreeOptions, p.m_optionCButtonText,
            UiMessageBox.LOCA_BT_OK, given ? p.m_optionCButton : ButtonKind.DarkBlue);
        // Set on each call, so that a reused box returns from C, A, B to C, B, A.
        box.m_btOptionA.Transform.SiblingIndex = wantsB ? 1 : 2;    // the wanted one stands last
        Show(box.m_btInstant.m_look, isPaid, p.m_optionAButtonText, UiMessageBox.LOCA_BT_YES, ButtonKind.Instant);
        if (isPaid) box.m_btInstant.SetCost(p.m_cost, seconds: 0, includeRequiredResources: false);
        box.m_foot.Sized(height: isPaid ? Theme.PriceButton : Theme.FootButton);
        box.m_btClose.SceneObject.SetActive(p.m_type == MessageBoxType.TwoOptionsWithCancel);
    }

    static void Show(ButtonPart button, bool shown, string? text, string usualText, ButtonKind kind)
    {
        button.SceneObject.SetActive(shown);
        if (!shown) return;
        // Only null brings the usual text; an empty string stays empty.
        button.Caption!.Value = text ?? UiTextTools.Localize(usualText);
        button.Kind = kind;
    }
}
