using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Framework.Formatters;

/// Writes the remaining time into one text, in the wording of the game's other timers.
public sealed class UiPlainTimeFormatter : UiTimeFormatter
{
    public override void FormatTime(long seconds) => m_valueA.Value = UiTextTools.FormatRemainingTime((uint)Math.Clamp(seconds, 0, uint.MaxValue), twoParts: true);
}
