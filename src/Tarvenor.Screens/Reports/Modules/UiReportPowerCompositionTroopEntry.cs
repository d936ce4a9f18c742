/*
 * Fills one list row with the name of a troop attribute and its power on both sides.
 * isAttackerLeft decides which army's number goes into which column, so the two conditions have to
 * stay mirrored.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>The power of infantry, cavalry or others on both sides.</summary>
public sealed class UiReportPowerCompositionTroopEntry : UiListEntry
{
    [Authored] public Text m_type, m_powerLeft, m_powerRight;

    public void Initialize(UiReportPowerComposition.TroopPower row, bool isAttackerLeft)
    {
        m_type.Value = ReportTexts.Fill("attribute_plus_power", UiTextTools.GetTroopAttributeText(row.attribute, plural: true));
        // With isAttackerLeft false, powerDefender stands here and powerAttacker on the right.
        m_powerLeft.Value = UiTextTools.FormatValueWithDigitGrouping(isAttackerLeft ? row.powerAttacker : row.powerDefender, asIncrement: false);
        m_powerRight.Value = UiTextTools.FormatValueWithDigitGrouping(isAttackerLeft ? row.powerDefender : row.powerAttacker, asIncrement: false);
    }
}
