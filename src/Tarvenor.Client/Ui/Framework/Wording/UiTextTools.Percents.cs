/*
 * Formats percentages and the bonuses of modifiers together with their signs. A bonus first gets
 * its sign from GetPrefixForModifier, which consults the mapping of the modifier target, and is
 * then written as a magnitude behind that sign. Relative bonuses are fractions that end in
 * FormatPercent, while absolute ones become a time, a decimal or an amount.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Mappings;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>Percentages and modifier values.</summary>
public static partial class UiTextTools
{
    /// <summary>The sign of a formatted value. A forced sign replaces the value's own.</summary>
    public enum UiValueForcePrefixType
    {
        /// <summary>The value's own sign.</summary>
        None = 0,
        Positive = 1,
        Negative = 2,
        /// <summary>
        /// Unlike None, this also hides the minus of a negative value.
        /// </summary>
        NoPrefix = 3,
    }

    static string PercentageSuffix => Localize("base.formatting.percentage_suffix");

    /// <summary>
    /// Expects a value already in percent: 25 is shown as 25, not multiplied.
    /// </summary>
    public static string FormatPercent(int value) => Plain(value) + PercentageSuffix;

    /// <param name="fixDigits">Shows all decimals, zeros too.</param>
    public static string FormatPercent(float value, int maxDecimals, UiValueForcePrefixType forcedPrefixType, bool fixDigits)
    {
        // The sign is written separately, so the value must lose its own: -5 with Negative would
        // otherwise show two minus signs.
        if (forcedPrefixType != UiValueForcePrefixType.None) value = MathF.Abs(value);
        string format = (maxDecimals, fixDigits) switch
        {
            (2, true) => "{0}{1:0.00}{2}",
            (2, false) => "{0}{1:0.##}{2}",
            (1, true) => "{0}{1:0.0}{2}",
            (1, false) => "{0}{1:0.#}{2}",
            _ => "{0}{1}{2}",
        };
        // Adding 0 turns a negative zero into a plain one: -0.001 rounds to -0 at two decimals and
        // would otherwise be shown with a minus.
        return StringFormat.Format(format, GetSignPrefixSymbol(forcedPrefixType), (float)Math.Round((double)value, maxDecimals) + 0f, PercentageSuffix);
    }

    public static string GetSignPrefixSymbol(UiValueForcePrefixType type) => type switch
    {
        UiValueForcePrefixType.Positive => "+",
        UiValueForcePrefixType.Negative => "-",
        _ => "",
    };

    /// <summary>Never shows 0 % for a living monster.</summary>
    public static string FormatPercentMonsterHp(float value) => FormatPercent(value is > 0 and < 0.1f ? 0.1f : value, 1, UiValueForcePrefixType.None, false);

    /// <summary>The forced sign of the modifier target if it has one, else the value's own.</summary>
    public static UiValueForcePrefixType GetPrefixForModifier(float bonusValue, UiModifierTarget target)
    {
        // Comes before the mapping, so that a zero bonus shows no sign even if its target forces
        // one.
        if (IsZero(bonusValue)) return UiValueForcePrefixType.NoPrefix;
        var forced = ForcedPrefix(target);
        // Wins over the value's own sign: -5 for a target with a forced plus is shown as +5.
        if (forced != UiValueForcePrefixType.None) return forced;
        return bonusValue > 0 ? UiValueForcePrefixType.Positive : bonusValue < 0 ? UiValueForcePrefixType.Negative : UiValueForcePrefixType.NoPrefix;
    }

    /// <summary>The relative bonus if there is one, else the absolute one.</summary>
    public static string FormatModifierTargetBonus(float relativeBonus, float absoluteBonus, UiModifierTarget target, bool shortFormat) =>
        IsZero(relativeBonus)
            ? FormatModifierTargetAbsoluteBonus(absoluteBonus, target, shortFormat)
            : FormatModifierTargetRelativeBonus(relativeBonus, target);

    public static string FormatModifierTargetAbsoluteBonus(float absoluteBonus, UiModifierTarget target, bool shortFormat) =>
        InternalFormatModifierTargetAbsoluteBonus(absoluteBonus, target, false, shortFormat);
    public static string FormatModifierTargetAbsoluteBonusFixDigits(float absoluteBonus, UiModifierTarget target, bool shortFormat) =>
        InternalFormatModifierTargetAbsoluteBonus(absoluteBonus, target, true, shortFormat);

    /// <summary>
    /// The target decides whether the value is a time. Otherwise it is a decimal below 1000 and a
    /// whole amount from there on.
    /// </summary>
    public static string InternalFormatModifierTargetAbsoluteBonus(float absoluteBonus, UiModifierTarget target, bool fixDigits, bool shortFormat)
    {
        var prefix = GetPrefixForModifier(absoluteBonus, target);
        float magnitude = MathF.Abs(absoluteBonus);
        if (ModifierMappings.IsAbsoluteModifierBonusInterpretedAsTime(target))
            return GetSignPrefixSymbol(prefix) + FormatRemainingTime((long)Math.Round((double)magnitude), true);
        if (magnitude < 1000) return GetSignPrefixSymbol(prefix) + StringFormat.Format(fixDigits ? "{0:0.00}" : "{0:0.##}", magnitude);
        // Halves go up here, so 1000.5 becomes 1001. The default rounding, as used for times
        // above, would go to the even 1000.
        long amount = (long)Math.Round((double)magnitude, MidpointRounding.AwayFromZero);
        // For 12,345, the short format gives 12.3K and the other one the full number.
        return GetSignPrefixSymbol(prefix) + (shortFormat ? FormatTotalResourceAmount(amount) : FormatResourceValue(amount));
    }

    public static string FormatModifierTargetRelativeBonus(float relativeBonus, UiModifierTarget target) =>
        InternalFormatModifierTargetRelativeBonus(relativeBonus, target, false);
    public static string FormatModifierTargetRelativeBonusFixDigits(float relativeBonus, UiModifierTarget target) =>
        InternalFormatModifierTargetRelativeBonus(relativeBonus, target, true);
    /// <summary>
    /// The bonus is a fraction: 0.125 becomes 12.5 and, without a forced sign, gets a plus.
    /// </summary>
    public static string InternalFormatModifierTargetRelativeBonus(float relativeBonus, UiModifierTarget target, bool fixDigits) =>
        FormatPercent(relativeBonus * 100, 2, GetPrefixForModifier(relativeBonus, target), fixDigits);

    /// <summary>Also adds a sign to an absolute bonus of 0.</summary>
    public static string FormatModifierValueWithForcedPrefixForZero(bool isAbsoluteBonus, float absoluteBonus,
        float relativeBonus, UiModifierTarget target, bool shortFormat)
    {
        if (!isAbsoluteBonus) return FormatModifierTargetRelativeBonus(relativeBonus, target);
        if (!IsZero(absoluteBonus)) return FormatModifierTargetAbsoluteBonus(absoluteBonus, target, shortFormat);
        // Asks for the forced sign directly, since GetPrefixForModifier gives none for zero.
        // Anything but Negative leads to a plus.
        return ForcedPrefix(target) == UiValueForcePrefixType.Negative ? "-0" : "+0";
    }

    static bool IsZero(float value) => Maths.Approximately(value, 0);
    /// <summary>
    /// Without the assets, the mapping or an entry, the result is None, and the value keeps its own
    /// sign.
    /// </summary>
    static UiValueForcePrefixType ForcedPrefix(UiModifierTarget target) =>
        GlobalAssets.Instance?.ModifierPrefixMapping?.GetValue(target) ?? UiValueForcePrefixType.None;
}
