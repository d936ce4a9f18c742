/*
 * Shows the bonus for one target in one unit, absolute or relative as isAbsolute says. Initialize
 * first turns attacker and defender into left and right, then formats both values and compares
 * them for the arrow.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Ui.Screens.Reports.Modules.UiReportModifiers;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>One bonus for both sides. The arrow shows whether the reader's is better.</summary>
public sealed class UiReportModifierEntry : UiListEntry
{
    [Authored] public Text m_type, m_valueLeft, m_valueRight;
    [Authored] public Image m_arrow;

    public void Initialize(UiModifierTarget target, ModifierPair pair, bool isAttackerLeft, bool isAbsolute)
    {
        var (left, right) = isAttackerLeft ? (pair.Attacker, pair.Defender) : (pair.Defender, pair.Attacker);
        m_type.Value = UiTextTools.GetModifierTargetName(target);
        m_valueLeft.Value = Format(left);
        m_valueRight.Value = Format(right);
        // Compares sizes without their signs, so that a stronger reduction counts as better: -20
        // on the left against 10 on the right gives a positive order and an upward arrow.
        int order = isAbsolute
            ? MathF.Abs(left.Absolute).CompareTo(MathF.Abs(right.Absolute)) : MathF.Abs(left.Percentage).CompareTo(MathF.Abs(right.Percentage));
        // Equal sizes hide the arrow, so the sprite and colour set below do not matter in that
        // case.
        m_arrow.Enabled = order != 0;
        m_arrow.Sprite = Art.Of(order > 0 ? Sign.Up : Sign.Down);
        m_arrow.Color = order > 0 ? Theme.Positive : Theme.Negative;

        string Format(Modifier value) =>
            UiTextTools.FormatModifierValueWithForcedPrefixForZero(isAbsolute, value.Absolute, value.Percentage, target, shortFormat: false);
    }
}
