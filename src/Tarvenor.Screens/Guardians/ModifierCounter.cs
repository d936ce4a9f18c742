/*
 * Starts a counter for a bonus that has an absolute and a relative value, of which only one is
 * shown. The choice decides the number formats and the range, and the formats are set before the
 * animation starts.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Tweens;

namespace Tarvenor.Ui.Screens.Guardians;

static class ModifierCounter
{
    /// <summary>Animates the displayed value of a bonus from the old to the new one.</summary>
    /// <param name="duration">In seconds.</param>
    public static void CountModifier(
        this UiNumberCounterAnimation counter, float oldAbsolute, float oldRelative, float absolute, float relative, float duration, UiModifierTarget target)
    {
        // Only the new relative value decides. With absolute 50 and relative 0, the counter runs
        // from oldAbsolute to 50, and oldRelative is ignored.
        bool isAbsolute = Maths.Approximately(relative, 0);
        counter.FormatDelegateDuringAnimation = isAbsolute
            ? (value, of) => UiTextTools.FormatModifierTargetAbsoluteBonusFixDigits(value, of, shortFormat: true)
            : UiTextTools.FormatModifierTargetRelativeBonusFixDigits;
        counter.FormatDelegateAtEndOfAnimation = isAbsolute
            ? (value, of) => UiTextTools.FormatModifierTargetAbsoluteBonus(value, of, shortFormat: true)
            : UiTextTools.FormatModifierTargetRelativeBonus;
        counter.StartAnimation(isAbsolute ? oldAbsolute : oldRelative, isAbsolute ? absolute : relative, duration, target);
    }
}
