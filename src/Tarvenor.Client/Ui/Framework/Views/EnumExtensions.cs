/*
 * Lets enumeration values be used directly to test flags, open or close windows, sort modifier
 * targets and get a localized name. The window methods forward to the dialog manager or overlay
 * stack of the current in-game screen, looked up anew on each call.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Ingame;
using static Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Ui.Framework.Views;

/// <summary>Extension methods for the game's enumerations. Those that open a window do nothing before the in-game screen exists.</summary>
public static class EnumExtensions
{
    static IUiIngame? Ingame => UiScreenManager.Instance?.Ingame;

    /// <summary>True if the values share any bit. `Enum.HasFlag` requires all bits, and would hide an extension method of the same name.</summary>
    public static bool HasAnyFlag(this UiLogicEventType combined, UiLogicEventType other) => (combined & other) != 0;
    /// <summary>
    /// Compares the values as integers: 6 and 3 share bit 2, so the result is true; 6 and 9 share
    /// none. Zero never matches.
    /// </summary>
    public static bool HasAnyFlag<T>(this T combined, T other) where T : struct, Enum =>
        (EnumInt32ToInt.Convert(combined) & EnumInt32ToInt.Convert(other)) != 0;

    /// <summary>
    /// False means either that the manager refused or that there was no manager to ask; the other
    /// dialog methods answer alike.
    /// </summary>
    public static bool OpenDialog(this DialogType dialogType, bool closeOthers) =>
        Ingame?.DialogManager?.OpenByType(dialogType, closeOthers, overrideAddToHistory: false) ?? false;
    public static bool OpenDialog(this DialogType dialogType, IDialogContext? screenParameters, bool closeOthers) =>
        Ingame?.DialogManager?.OpenWithParameters(dialogType, screenParameters, closeOthers, overrideAddToHistory: false) ?? false;
    public static bool OpenDialog(this UiBuildingType buildingType, bool closeOthers) =>
        Ingame?.DialogManager?.OpenByBuildingType(buildingType, closeOthers, overrideAddToHistory: false) ?? false;
    public static bool CloseDialog(this DialogType dialogType) => Ingame?.DialogManager?.CloseCurrent(dialogType) ?? false;
    /// <summary>
    /// Unlike the dialog methods, this gives the caller no sign when there is no stack to push to.
    /// </summary>
    public static void Open(this OverlayType overlay, IDialogContext? context) => Ingame?.OverlayStack?.Push(overlay, context);

    /// <summary>
    /// A fixed list: a new element has to be added here and to the protections below.
    /// </summary>
    public static bool IsElementalDamageModifier(this UiModifierTarget target) =>
        target is FireDamage or IceDamage or EarthDamage or ThunderDamage or VenomDamage;
    public static bool IsElementalProtectionModifier(this UiModifierTarget target) =>
        target is FireProtection or IceProtection or EarthProtection or ThunderProtection or VenomProtection;

    /// <summary>
    /// The value's name, taken from the cache, serves as the key within "enums.ReportTroopType".
    /// </summary>
    public static string Localize(this ReportTroopType type) =>
        UiTextTools.Localize("enums.ReportTroopType", EnumValuesCache.Instance.GetStringValue<ReportTroopType>((int)type), useCache: false);
}
