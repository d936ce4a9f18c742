using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>One level in the table of a power. The level reached is highlighted, and those still to come are dimmed.</summary>
public sealed class UiDivinePowerModifierLevel : UiListEntry
{
    [Authored] public RowPart m_row;
    [Authored] public Text m_level, m_value, m_power, m_duration;

    /// <param name="level">Zero-based.</param>
    public void Initialize(string id, int level)
    {
        var powers = Data.DivinePowersDataProvider;
        m_level.Value = $"{level + 1}";
        m_value.Value = powers.HasValidModifierTarget(id) ? UiModifierValue.Format(id, level) : UiTextTools.GetDivinePowerName(id);
        m_power.Value = powers.GetGroup(id).IsOfAlliance() ? "" : UiTextTools.FormatValueWithDigitGrouping(powers.GetPowerGain(id, level), asIncrement: true);
        m_duration.Value = UiTextTools.FormatDurationTotalHours(powers.GetDuration(id, level));
        m_row.Closed = level > powers.GetLevel(id);
        m_row.Chosen = level == powers.GetLevel(id);
    }
}
