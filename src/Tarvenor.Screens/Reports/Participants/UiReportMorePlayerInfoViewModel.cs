/*
 * Holds what a report says about one player and answers questions about it. `Initialize` must come
 * first: it loads the troops, sorts them into one list per type and builds sums by type and
 * attribute. Guardians are fetched only when first asked for, and then kept until the report or
 * player changes. Filtered queries run over the sorted lists.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Screens.Reports.Troops;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>The troops and guardians of one player in a report. `UiReportViewModel` has one instance for each player.</summary>
public sealed class UiReportMorePlayerInfoViewModel
{
    /// <summary>
    /// Scratch list shared by all instances. `Initialize` and `GetTotalAmount` overwrite it, so its
    /// content must not be relied on after the call that filled it.
    /// </summary>
    static List<ReportTroop> s_troops = [];

    /// <summary>
    /// One list for each value below `Count`, so that the enum value itself is the index.
    /// </summary>
    readonly List<ReportTroop>[] m_troopsByType = [.. Enumerable.Range(0, (int)ReportTroopType.Count).Select(_ => new List<ReportTroop>())];
    /// <summary>
    /// The comparer decides which troops share an entry. Lookups depend on it, as their key has
    /// only type and attribute set.
    /// </summary>
    readonly Dictionary<ReportTroop, ReportTroop> m_troopsByTypeAndAttribute = new(new UiReportTroopComparerByAttributeAndType());
    readonly Dictionary<ReportGuardianType, List<ReportGuardian>> m_guardians = [];
    long m_reportId = -1;
    UiPlayerInfo m_playerInfo;

    [Inject] public IReportDataProvider ReportDataProvider { get; set; }
    [Inject] public ITroopDataProvider TroopData { get; set; }

    public void Initialize(long reportId, long playerId) => Initialize(reportId, ReportDataProvider.GetPlayerInfo(reportId, playerId));

    public void Initialize(long reportId, UiPlayerInfo player)
    {
        // A repeated call for the same report and player keeps the loaded data, including the
        // guardians.
        if (reportId == m_reportId && player.id == m_playerInfo.id) return;
        (m_reportId, m_playerInfo) = (reportId, player);
        m_guardians.Clear();
        foreach (var troops in m_troopsByType) troops.Clear();
        ReportDataProvider.GetTroops(reportId, player.id, ref s_troops);
        foreach (var troop in s_troops) GetTroops(troop.type).Add(troop);
        UiReportViewModel.CreateSum(s_troops, m_troopsByTypeAndAttribute);
    }

    public string GetPlayerName() => m_playerInfo.name ?? "";
    public long GetPlayerId() => m_playerInfo.id;

    /// <summary>
    /// Returns the internal list, not a copy: callers must not change it, and the next `Initialize`
    /// for another player or report refills it.
    /// </summary>
    public List<ReportTroop> GetTroops(ReportTroopType type) => m_troopsByType[(int)type];

    public int GetInvolvedTroopTypesAmount(ReportTroopType type) => GetTroops(type).Count;
    public int GetInvolvedTroopTypesAmount(ReportTroopType type, bool fortifications) =>
        GetTroops(type).Count(troop => TroopData.IsFortification(troop.id) == fortifications);

    /// <summary>
    /// `Sum` throws on overflow of an `int` instead of wrapping round.
    /// </summary>
    public int GetTroopAmount(ReportTroopType type) => GetTroops(type).Sum(troop => troop.amount);
    /// <summary>
    /// Reads the first entry with this id and does not add up several.
    /// </summary>
    public int GetTroopAmount(UiTroopId id, ReportTroopType type) => GetTroops(type).Find(troop => troop.id == id).amount;
    public int GetTroopAmount(ReportTroopType type, UiTroopAttribute attribute) =>
        m_troopsByTypeAndAttribute.GetValueOrDefault(new() { type = type, attribute = attribute }).amount;

    /// <summary>
    /// Reuses the caller's set: the old content is removed, and an attribute found more than once
    /// is kept once.
    /// </summary>
    public void GetInvolvedTroopAttributes(ReportTroopType type, HashSet<UiTroopAttribute> attributes)
    {
        attributes.Clear();
        foreach (var troop in m_troopsByTypeAndAttribute.Values)
            if (troop.type == type) attributes.Add(troop.attribute);
    }

    public int GetGuardianCount(ReportGuardianType type)
    {
        if (m_guardians.TryGetValue(type, out var known)) return known.Count;
        // A failed fetch is not remembered, so the next call asks the provider again.
        if (!ReportDataProvider.GetGuardians(m_reportId, type, m_playerInfo.id, out var guardians)) return 0;
        m_guardians[type] = guardians!;
        return guardians!.Count;
    }

    /// <summary>
    /// The call to `GetGuardianCount` is needed for more than the range check, because it loads the
    /// list that the indexer then reads.
    /// </summary>
    public ReportGuardian GetGuardian(ReportGuardianType type, int index) =>
        index >= 0 && index < GetGuardianCount(type) ? m_guardians[type][index] : default;

    /// <summary>
    /// Only the number is wanted here, so the matching troops go into the scratch list.
    /// </summary>
    public int GetTotalAmount(UiReportTroopConfig config) => GetFilteredTroopList(config, s_troops);

    public int GetFilteredTroopList(UiReportTroopConfig config, List<ReportTroop> troops) =>
        GetFilteredTroopList(config.m_type, config.m_troopName, config.m_attribute, config.m_category, troops);

    /// <summary>Fills the list with the troops that match all conditions, and returns their total number.</summary>
    /// <param name="id">`INVALID` for all kinds.</param>
    /// <param name="attribute">`None` or `All` for any.</param>
    /// <param name="category">Ignored for troops of unknown kind.</param>
    public int GetFilteredTroopList(ReportTroopType type, UiTroopId id, UiTroopAttribute attribute, UiTroopCategory category, List<ReportTroop> troops)
    {
        // The target is emptied before the source is read. It must therefore not be a list
        // obtained from `GetTroops`, or the source would be lost.
        troops.Clear();
        troops.AddRange(GetTroops(type).Where(Fits));
        return troops.Sum(troop => troop.amount);

        // Attribute and category are compared as flags, where one common bit is enough: a troop
        // with bits 1 and 2 fits a filter for bit 2. An unknown kind passes the category test but
        // fails a filter for a particular id.
        bool Fits(ReportTroop troop) =>
            (id == UiTroopId.INVALID || troop.id == id)
            && (attribute is UiTroopAttribute.None or UiTroopAttribute.All || (troop.attribute & attribute) != 0)
            && (troop.id == UiTroopId.INVALID || category == UiTroopCategory.All || (TroopData.GetCategory(troop.id) & category) != 0);
    }
}
