/*
 * Lets dialog and overlay types open themselves by passing them to the managers of the running
 * game screen, and sorts modifier targets into elemental damage and elemental protection.
 */
using Tarvenor.Frame.Ingame;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.States;

namespace Tarvenor.Core;

/// What words of the game can do by themselves. Before the game's screen is there, nothing opens.
public static class EnumExtensions
{
    /// <summary>
    /// Looked up anew at every call. If any link is missing, OpenDialog returns false and Open does
    /// nothing.
    /// </summary>
    static IUiIngame? Ingame => UiScreenManager.Instance?.Ingame;

    /// <summary>
    /// False can come from the missing screen or from the dialog manager itself; the caller cannot
    /// tell which.
    /// </summary>
    public static bool OpenDialog(this DialogType dialogType, bool closeOthers) => Ingame?.DialogManager?.OpenByType(dialogType, closeOthers, overrideAddToHistory: false) ?? false;
    public static bool OpenDialog(this DialogType dialogType, IDialogContext? screenParameters, bool closeOthers) =>
        Ingame?.DialogManager?.OpenWithParameters(dialogType, screenParameters, closeOthers, overrideAddToHistory: false) ?? false;
    public static void Open(this OverlayType overlay, IDialogContext? context) => Ingame?.OverlayStack?.Push(overlay, context);

    /// <summary>
    /// Damage and protection do not overlap: FireDamage is true here and false in the method below.
    /// A new element has to be added to both lists.
    /// </summary>
    public static bool IsElementalDamageModifier(this UiModifierTarget target) =>
        target is UiModifierTarget.FireDamage or UiModifierTarget.IceDamage or UiModifierTarget.EarthDamage or UiModifierTarget.ThunderDamage or UiModifierTarget.VenomDamage;
    public static bool IsElementalProtectionModifier(this UiModifierTarget target) =>
        target is UiModifierTarget.FireProtection or UiModifierTarget.IceProtection or UiModifierTarget.EarthProtection or UiModifierTarget.ThunderProtection or UiModifierTarget.VenomProtection;
}
