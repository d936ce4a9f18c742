/*
 * Compares the power of both sides in two lists, which UpdateContent refills from scratch.
 * GetTroops merges the totals of both sides into one row for each attribute; CollectGuardians sums
 * the guardians of one side by kind, and Pair joins the two results into rows. The rows store
 * attacker and defender, and only the entries turn these into left and right, with the flag that
 * also places the headlines.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>The power of the troops of each attribute and of each guardian on both sides, in descending order.</summary>
public sealed class UiReportPowerComposition : UiReportView
{
    /// <summary>
    /// A side without troops of the attribute has power 0.
    /// </summary>
    public readonly record struct TroopPower(UiTroopAttribute attribute, long powerAttacker, long powerDefender);

    /// <summary>Guardians of both sides share a row by their position in the order, not by their kind.</summary>
    public readonly record struct GuardianPower(string? guardianAttacker, string? guardianDefender, long powerAttacker, long powerDefender);

    [Inject] public UiReportViewModel ViewModel { get; set; }

    [Authored] public UiReportRole m_headlineLeft, m_headlineRight;
    [Authored] public UiList m_troops, m_guardians;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isAttackerLeft = ReportData.IsAttackReport(ReportId);
        m_headlineLeft.Initialize(ReportId, isAttackerLeft, ReportParticipantRole.Invalid);
        m_headlineRight.Initialize(ReportId, !isAttackerLeft, ReportParticipantRole.Invalid);
        m_troops.BeginRefill();
        foreach (var row in GetTroops()) ((UiReportPowerCompositionTroopEntry)m_troops.AddEntry()).Initialize(row, isAttackerLeft);
        m_troops.EndRefill();
        m_guardians.BeginRefill();
        foreach (var row in Pair(CollectGuardians(ReportGuardianType.Attacker), CollectGuardians(ReportGuardianType.Defender)))
            ((UiReportPowerCompositionGuardianEntry)m_guardians.AddEntry()).Initialize(row, isAttackerLeft);
        m_guardians.EndRefill();
    }

    /// <summary>
    /// Joins the lists by index and sorts only afterwards, so partners stay together. Attackers
    /// with 900 and 400 against one defender with 700 give the rows 900/700 and 400/0. The shorter
    /// list is padded with defaults, a null id and power 0, which is why the ids in GuardianPower
    /// can be null.
    /// </summary>
    public static IEnumerable<GuardianPower> Pair(IReadOnlyList<(string Id, long Power)> attackers, IReadOnlyList<(string Id, long Power)> defenders) =>
        Enumerable.Range(0, Math.Max(attackers.Count, defenders.Count))
            .Select(i => (Attacker: attackers.ElementAtOrDefault(i), Defender: defenders.ElementAtOrDefault(i)))
            .Select(pair => new GuardianPower(pair.Attacker.Id, pair.Defender.Id, pair.Attacker.Power, pair.Defender.Power))
            .OrderByDescending(row => Math.Max(row.powerAttacker, row.powerDefender));

    IEnumerable<TroopPower> GetTroops()
    {
        // Filled in two passes, first with the attacker's power, then with the defender's. The
        // second pass completes the rows of the first and adds those that only the defender has.
        Dictionary<UiTroopAttribute, TroopPower> rows = [];
        foreach (bool attacker in new[] { true, false })
            foreach (var sum in ViewModel.GetTroopsByAttribute(attacker).Values)
            {
                // The power below is set and not added, so a sum of another type for the same
                // attribute would overwrite the total.
                if (sum.type != ReportTroopType.Total) continue;
                // A new row starts from a default value, so the attribute has to be written into
                // it explicitly.
                var row = rows.GetValueOrDefault(sum.attribute) with { attribute = sum.attribute };
                rows[sum.attribute] = attacker ? row with { powerAttacker = sum.power } : row with { powerDefender = sum.power };
            }
        // The stronger side decides the place: 100 against 800 comes before 600 against 500.
        return rows.Values.OrderByDescending(row => Math.Max(row.powerAttacker, row.powerDefender));
    }

    /// <summary>In a rally, several players may bring the same kind. Its power is added up.</summary>
    List<(string Id, long Power)> CollectGuardians(ReportGuardianType side)
    {
        // The list may be null, which counts as no guardians.
        ReportData.GetGuardians(ReportId, side, -1, out var guardians);
        // Power is computed for each guardian from its own level, evolution and gear before it is
        // summed. Two guardians of one type with 300 and 200 become a single entry with 500.
        return
        [
            .. (guardians ?? []).GroupBy(guardian => guardian.type)
                .Select(kind => (kind.Key, kind.Sum(guardian =>
                    Data.GuardianDataProvider.GetPower(guardian.type, guardian.level, guardian.evolution, guardian.gear)))),
        ];
    }
}
