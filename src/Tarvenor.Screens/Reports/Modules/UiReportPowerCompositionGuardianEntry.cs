/*
 * Fills one list row that compares a guardian of each army. Initialize sends the attacker's and
 * the defender's values to the left or right text entry, and SetSide hides an entry without power,
 * so that half of the row can be empty.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Reports.Troops;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>A row with one guardian of each side.</summary>
public sealed class UiReportPowerCompositionGuardianEntry : UiListEntry
{
    [Authored] public UiReportGuardianTextEntry m_left, m_right;

    public void Initialize(UiReportPowerComposition.GuardianPower row, bool isAttackerLeft)
    {
        // With isAttackerLeft false, the attacker's values go to m_right and the defender's to
        // m_left.
        SetSide(isAttackerLeft ? m_left : m_right, row.guardianAttacker, row.powerAttacker);
        SetSide(isAttackerLeft ? m_right : m_left, row.guardianDefender, row.powerDefender);
    }

    static void SetSide(UiReportGuardianTextEntry entry, string? guardian, long power)
    {
        entry.SetVisible(power > 0);
        if (power < 1 || guardian == null) return;
        entry.SetHeadline(UiTextTools.GetGuardianName(guardian) ?? "");
        entry.SetValue(power, asIncrement: false);
        entry.m_textColor.SetGuardianRarity((int)Data.GuardianDataProvider.GetGuardianRarity(guardian), forceUpdate: true);
    }
}
