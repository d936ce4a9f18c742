/*
 * Fills one row of the comparison with the icon, the name and the total and lost amounts of a
 * troop kind, after `Set` has matched the left and right texts to attacker and defender.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>A row for one kind of troops on both sides.</summary>
public sealed class UiReportPartiesTroopDetailsEntry : UiListEntry
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_id, m_leftTotal, m_leftLost, m_rightTotal, m_rightLost;

    public void Set(bool isAttackerLeft, UiReportPartiesTroopsByAttribute.TroopEntry entry)
    {
        m_icon.SetTroop(entry.Id);
        m_id.Value = UiTextTools.GetTroopType(entry.Id);
        // The texts are swapped, not the numbers: with the attacker on the right, `attackerTotal`
        // is `m_rightTotal`, and the calls below can pair attacker texts with attacker amounts in
        // either case.
        var (attackerTotal, attackerLost) = isAttackerLeft ? (m_leftTotal, m_leftLost) : (m_rightTotal, m_rightLost);
        var (defenderTotal, defenderLost) = isAttackerLeft ? (m_rightTotal, m_rightLost) : (m_leftTotal, m_leftLost);
        SetValues(attackerTotal, attackerLost, entry.AttackerAmountTotal, entry.AttackerAmountLost);
        SetValues(defenderTotal, defenderLost, entry.DefenderAmountTotal, entry.DefenderAmountLost);
    }

    static void SetValues(Text total, Text lost, int totalValue, int lostValue) =>
        (total.Value, lost.Value) = (UiTextTools.FormatTroopAmount(totalValue), UiTextTools.FormatTroopAmount(lostValue));
}
