/*
 * Adds up the elemental values of a report by element and lists them in two blocks of rows.
 * `UpdateContent` fetches the raw entries into a static buffer, merges them through `Add` into
 * `m_elementals`, and walks that list once for each block. With the feature flag off, the merged
 * list stays empty, so neither rows nor header are shown.
 */
using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The elemental effects on both sides: first damage, then protection.</summary>
public sealed class UiReportPartiesElementalList : UiReportList
{
    public record struct ElementalEntry(
        UiGuardianElementalType type, long attackerDamage, long attackerProtection, long defenderDamage, long defenderProtection);

    static List<ReportElementalEntry> s_elementalEntries = [];

    readonly List<ElementalEntry> m_elementals = [];

    [Authored] public SceneObject m_header;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_elementals.Clear();
        if (Data.FeatureFlagDataProvider.ReportsShouldDisplayElementalValues())
        {
            ReportData.GetElementalValues(ReportId, ref s_elementalEntries);
            foreach (var value in s_elementalEntries) Add(value);
        }
        bool isAttackerLeft = ReportData.IsAttackReport(ReportId);
        BeginRefill();
        foreach (bool isDamage in new[] { true, false })
        {
            bool isFirst = true;
            foreach (var entry in m_elementals)
            {
                // The larger side decides: damage of 0 against 40 still gets a row, while 0 on
                // both sides is skipped and leaves `isFirst` for the next element.
                if ((isDamage ? Math.Max(entry.attackerDamage, entry.defenderDamage) : Math.Max(entry.attackerProtection, entry.defenderProtection)) <= 0)
                    continue;
                ((UiReportPartiesElementalListEntry)AddEntry()).Set(isFirst, entry, isAttackerLeft, isDamage);
                isFirst = false;
            }
        }
        EndRefill();
        m_header.SetActive(GetEntryCount() > 0);
    }

    void Add(ReportElementalEntry value)
    {
        // Entries of the same element end up in one: attacker damage of 30 and then 20 gives 50.
        // As `ElementalEntry` is a struct, the sum is made on a copy, which has to be written back
        // below.
        int index = m_elementals.FindIndex(entry => entry.type == value.type);
        var entry = index < 0 ? new() { type = value.type } : m_elementals[index];
        if (value.attacker) (entry.attackerDamage, entry.attackerProtection)
            = (entry.attackerDamage + value.damageValue, entry.attackerProtection + value.protectionValue);
        else (entry.defenderDamage, entry.defenderProtection) = (entry.defenderDamage + value.damageValue, entry.defenderProtection + value.protectionValue);
        if (index < 0) m_elementals.Add(entry);
        else m_elementals[index] = entry;
    }
}
