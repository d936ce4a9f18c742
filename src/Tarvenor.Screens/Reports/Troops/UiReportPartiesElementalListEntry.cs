using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// The damage or protection that one element has given to both sides.
public sealed class UiReportPartiesElementalListEntry : UiListEntry
{
    /// Only the first row of damage and of protection has it.
    [Authored] public Text m_damageOrProtection;
    [Authored] public Text m_type, m_valueLeft, m_valueRight;

    public void Set(bool firstEntry, UiReportPartiesElementalList.ElementalEntry entry, bool isAttackerLeft, bool isDamage)
    {
        m_damageOrProtection.Value = firstEntry ? ReportTexts.Get(isDamage ? "elemental_damage" : "elemental_protection") : "";
        m_damageOrProtection.SceneObject.SetActive(firstEntry);
        m_type.Value = UiTextTools.GetElementalType(entry.type);
        var (attacker, defender) = isDamage ? (entry.attackerDamage, entry.defenderDamage) : (entry.attackerProtection, entry.defenderProtection);
        m_valueLeft.Value = UiTextTools.FormatResourceValue(isAttackerLeft ? attacker : defender);
        m_valueRight.Value = UiTextTools.FormatResourceValue(isAttackerLeft ? defender : attacker);
    }
}
