using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>What one source adds to a bonus.</summary>
/// <param name="Relative">0.1 for 10 % more.</param>
public readonly record struct ModifierShare(UiModifierSource Source, float Relative, float Absolute)
{
    /// <summary>Bonuses of a single march are not the player's.</summary>
    static readonly UiModifierSource[] s_sources = [.. Enum.GetValues<UiModifierSource>().Except([UiModifierSource.Invalid, UiModifierSource.March])];

    /// <summary>The sources that change a target now.</summary>
    public static IEnumerable<ModifierShare> Of(UiModifierTarget target)
    {
        foreach (var source in s_sources)
        {
            UiView.Data.ModifierDataProvider.GetModifier(UiEnumHelper.Convert(target), UiEnumHelper.Convert(source), out float multiply, out float add);
            if (multiply != 1 || add != 0) yield return new(source, multiply - 1, add);
        }
    }

    public string Format(UiModifierTarget target)
    {
        // The fee is a share itself, so what is added to it reads as a percentage too.
        if (target == UiModifierTarget.TradeFee) return UiTextTools.FormatModifierTargetRelativeBonus(Relative + Absolute, target);
        string first = UiTextTools.FormatModifierTargetBonus(Relative, Absolute, target, shortFormat: false);
        return Relative != 0 && Absolute != 0 ? $"{first}, {UiTextTools.FormatModifierTargetAbsoluteBonus(Absolute, target, shortFormat: false)}" : first;
    }
}
