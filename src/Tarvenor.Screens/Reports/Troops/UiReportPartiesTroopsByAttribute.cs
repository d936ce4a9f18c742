/*
 * Builds the table for one troop attribute, with a row for each troop kind that has a total or
 * killed entry on either side. `Initialize` sets the report, lets `CollectTroops` join the amounts
 * of both sides into one `TroopEntry` per kind, and refills the list from them. The dictionary is
 * shared by all tables, so its content holds only until the next `Initialize`.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Compares the number and the losses of each kind of troops on both sides.</summary>
public sealed class UiReportPartiesTroopsByAttribute : UiReportView
{
    /// <summary>The same kind of troops on both sides. Wounded troops do not count as lost.</summary>
    public readonly record struct TroopEntry(UiTroopId Id, int AttackerAmountTotal, int AttackerAmountLost, int DefenderAmountTotal, int DefenderAmountLost);

    /// <summary>
    /// The comparison is reversed, so the kinds with the highest ids come first.
    /// </summary>
    static readonly SortedDictionary<UiTroopId, TroopEntry> s_troopEntries = new(Comparer<UiTroopId>.Create(static (a, b) => b.CompareTo(a)));

    [Inject] public UiReportViewModel ViewModel { get; set; }

    [Authored] public Text m_attribute;
    [Authored] public UiList m_troopList;

    public void Initialize(long reportId, UiTroopAttribute attribute)
    {
        ReportId = reportId;
        CollectTroops(ViewModel, attribute, s_troopEntries);
        bool isAttackerLeft = ReportData.IsAttackReport(reportId);
        m_troopList.BeginRefill();
        foreach (var entry in s_troopEntries.Values) ((UiReportPartiesTroopDetailsEntry)m_troopList.AddEntry()).Set(isAttackerLeft, entry);
        m_troopList.EndRefill();
        m_attribute.Value = UiTextTools.GetTroopAttributeText(attribute, plural: s_troopEntries.Count > 0);
    }

    static void CollectTroops(UiReportViewModel report, UiTroopAttribute attribute, SortedDictionary<UiTroopId, TroopEntry> result)
    {
        result.Clear();
        foreach (bool attacker in new[] { true, false })
            foreach (var troop in report.GetTroopsByTypeAndId(attacker).Values)
            {
                // As only total and killed get past this line, the `_` arms below stand for
                // killed.
                if (troop.attribute != attribute || troop.type is not (ReportTroopType.Total or ReportTroopType.Killed)) continue;
                // A kind that is new to the dictionary starts with zeros. An attacker total of
                // 100, 20 attackers killed and a defender total of 50 extend the same entry three
                // times, which ends as 100, 20, 50, 0.
                var entry = result.GetValueOrDefault(troop.id) with { Id = troop.id };
                result[troop.id] = (attacker, troop.type) switch
                {
                    (true, ReportTroopType.Total) => entry with { AttackerAmountTotal = troop.amount },
                    (true, _) => entry with { AttackerAmountLost = troop.amount },
                    (false, ReportTroopType.Total) => entry with { DefenderAmountTotal = troop.amount },
                    (false, _) => entry with { DefenderAmountLost = troop.amount },
                };
            }
    }
}
