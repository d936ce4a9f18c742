/*
 * Loads the troops of both sides of a report and sums them under four comparers, so that readers
 * look sums up instead of adding again. Initialize must run first: it fills one Party per side
 * through CreateSum and sets the report id that GetPlayerViewModel gives to the view models it
 * fetches on demand and keeps. A further call with the same id changes nothing.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Ui.Screens.Reports.Troops;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Computes the troop sums of the opened report once, for all of its modules.</summary>
public sealed class UiReportViewModel
{
    /// <summary>
    /// One buffer for both sides and, being static, for all instances. Its contents count only
    /// until the next GetTroops call.
    /// </summary>
    static List<ReportTroop> s_troops = [];

    readonly Party m_attacker = new(), m_defender = new();
    readonly Dictionary<long, UiReportMorePlayerInfoViewModel> m_playerViewModels = [];
    long m_reportId = -1;

    [Inject] public IReportDataProvider ReportData { get; set; }
    [Inject] public Binder InjectionBinder { get; set; }

    public void Initialize(long reportId)
    {
        if (reportId == m_reportId) return;
        m_reportId = reportId;
        // These were initialised with the previous report id.
        m_playerViewModels.Clear();
        ReportData.GetTroops(reportId, attacker: true, ref s_troops);
        // Must finish before the next call reuses the list for the defenders.
        m_attacker.Fill(s_troops);
        ReportData.GetTroops(reportId, attacker: false, ref s_troops);
        m_defender.Fill(s_troops);
    }

    /// <summary>
    /// These are the live dictionaries, not copies: Initialize with another id clears and refills
    /// them in the caller's hands.
    /// </summary>
    public IReadOnlyDictionary<ReportTroop, ReportTroop> GetTroopsByType(bool attacker) => GetParty(attacker).ByType;
    public IReadOnlyDictionary<ReportTroop, ReportTroop> GetTroopsById(bool attacker) => GetParty(attacker).ById;
    public IReadOnlyDictionary<ReportTroop, ReportTroop> GetTroopsByTypeAndId(bool attacker) => GetParty(attacker).ByTypeAndId;
    public IReadOnlyDictionary<ReportTroop, ReportTroop> GetTroopsByAttribute(bool attacker) => GetParty(attacker).ByAttributeAndType;

    /// <summary>
    /// The key sets only the type, which is enough only as long as the comparer of ByType looks at
    /// nothing else.
    /// </summary>
    public int GetTroopAmount(bool attacker, ReportTroopType type) =>
        GetTroopsByType(attacker).GetValueOrDefault(new() { type = type }).amount;

    public UiReportMorePlayerInfoViewModel GetPlayerViewModel(long playerId)
    {
        if (m_playerViewModels.TryGetValue(playerId, out var known)) return known;
        var player = InjectionBinder.Get<UiReportMorePlayerInfoViewModel>();
        player.Initialize(m_reportId, playerId);
        return m_playerViewModels[playerId] = player;
    }

    /// <summary>Adds up troops that the dictionary's comparer considers equal. The sum keeps the other fields of the first one.</summary>
    public static void CreateSum(List<ReportTroop> troops, Dictionary<ReportTroop, ReportTroop> sums)
    {
        sums.Clear();
        // Amounts of 30 and 20 under equal keys end as one entry of 50. Assigning to an existing
        // key replaces only the value, so the key remains the first troop with its amount of 30;
        // read sums from the value.
        foreach (var troop in troops)
            sums[troop] = sums.TryGetValue(troop, out var sum) ? sum with { amount = sum.amount + troop.amount, power = sum.power + troop.power } : troop;
    }

    Party GetParty(bool attacker) => attacker ? m_attacker : m_defender;

    /// <summary>One side of the report.</summary>
    sealed class Party
    {
        public Dictionary<ReportTroop, ReportTroop> ByType { get; } = new(new UiReportTroopComparerByType());
        public Dictionary<ReportTroop, ReportTroop> ById { get; } = new(new UiReportTroopComparerById());
        public Dictionary<ReportTroop, ReportTroop> ByTypeAndId { get; } = new(new UiReportTroopComparerByIdAndType());
        public Dictionary<ReportTroop, ReportTroop> ByAttributeAndType { get; } = new(new UiReportTroopComparerByAttributeAndType());

        public void Fill(List<ReportTroop> troops)
        {
            foreach (var sums in new[] { ByType, ById, ByTypeAndId, ByAttributeAndType }) CreateSum(troops, sums);
        }
    }
}
