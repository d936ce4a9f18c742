using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>A row with the damage or protection of one element for both sides.</summary>
public sealed class UiReportPartiesElementalListEntry : UiListEntry
{
    /// <summary>Shown in the first row for damage and in the first one for protection.</summary>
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
