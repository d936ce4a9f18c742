/*
 * Shows a participant's troops or fortifications as a headline with one list per attribute, or as
 * a single list. Initialize stores the selection and marks the view dirty. UpdateContent collects
 * the attributes in a static list, clones the template until there are enough lists, and
 * initializes one for each attribute. The lists then fetch their troops themselves.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Reports.Participants;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The troops of one participant, with one list per attribute.</summary>
public class UiReportParticipantTroops : UiReportView
{
    public enum ListType
    {
        TroopsByAttribute = 0,
        FortificationsByAttribute = 1,
        /// <summary>All troops in one list.</summary>
        TroopsByType = 2,
    }

    /// <summary>
    /// Attributes are flags, so one mask covers both kinds.
    /// </summary>
    const UiTroopAttribute FORTIFICATIONS = UiTroopAttribute.Fortification | UiTroopAttribute.Trap;

    /// <summary>
    /// Buffers shared by all instances, refilled during each update that needs them.
    /// </summary>
    static readonly HashSet<UiTroopAttribute> s_attributes = [];
    static readonly List<UiTroopAttribute> s_sortedAttributes = [];

    /// <summary>
    /// Clones made so far. Their number grows and never shrinks.
    /// </summary>
    readonly List<UiReportParticipantTroopList> m_filled = [];

    [Inject] public UiReportViewModel ViewModel { get; set; }

    [Authored] public Text m_headline;
    /// <summary>A template, which is never shown itself.</summary>
    [Authored] public UiReportParticipantTroopList m_lists;

    ListType m_listType;
    long m_playerId = -1;
    /// <summary>
    /// Null stands for the default headline of the list's type.
    /// </summary>
    string? m_headlineKey;

    public ReportTroopType TroopType { get; private set; }

    protected UiReportMorePlayerInfoViewModel PlayerViewModel => ViewModel.GetPlayerViewModel(m_playerId);

    public void Initialize(long reportId, long playerId, ListType listType, ReportTroopType troopType)
    {
        if (reportId == ReportId && playerId == m_playerId && listType == m_listType && troopType == TroopType) return;
        (m_playerId, m_listType, TroopType) = (playerId, listType, troopType);
        ReportId = reportId;
        NotifyDirty();
    }

    /// <summary>Replaces the default headline of the list's type.</summary>
    public void SetHeadline(string headlineKey)
    {
        // Kept as well as shown, because UpdateContent writes the headline again and would
        // otherwise restore the default.
        m_headlineKey = headlineKey;
        m_headline.Value = ReportTexts.Get(headlineKey);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_headline.Value = ReportTexts.Get(m_headlineKey ?? GetHeadlineKey(m_listType, ReportData.IsAttacker(ReportId, m_playerId)));
        s_sortedAttributes.Clear();
        if (m_listType == ListType.TroopsByType) s_sortedAttributes.Add(UiTroopAttribute.All);
        else CollectAttributes();
        while (m_filled.Count < s_sortedAttributes.Count) m_filled.Add(UiBehaviour.CloneScenode(m_lists));
        // Surplus clones are hidden and kept for later: with five clones and three attributes,
        // those at index 3 and 4 go dark.
        for (int i = 0; i < m_filled.Count; i++)
        {
            m_filled[i].SceneObject.SetActive(i < s_sortedAttributes.Count);
            if (i < s_sortedAttributes.Count) m_filled[i].Initialize(ReportId, m_playerId, s_sortedAttributes[i], TroopType);
        }
    }

    /// <summary>
    /// The side makes no difference for TroopsByType, which falls through to the last case.
    /// </summary>
    public static string GetHeadlineKey(ListType list, bool isAttacker) => (list, isAttacker) switch
    {
        (ListType.TroopsByAttribute, true) => "attacking_troops",
        (ListType.TroopsByAttribute, false) => "defending_troops",
        (ListType.FortificationsByAttribute, true) => "attacking_fortifications",
        (ListType.FortificationsByAttribute, false) => "defending_fortifications",
        _ => "participant_created_undead",
    };

    /// <summary>Troops that spies could only count have no attribute and therefore no list. The section's total includes them.</summary>
    void CollectAttributes()
    {
        PlayerViewModel.GetInvolvedTroopAttributes(TroopType, s_attributes);
        // The mask test has to agree with the list's type: a trap passes for fortifications and
        // fails for troops. None has no bits and would pass as troops, so it is excluded
        // separately.
        s_sortedAttributes.AddRange(s_attributes.Where(attribute =>
            attribute != UiTroopAttribute.None && (attribute & FORTIFICATIONS) != 0 == (m_listType == ListType.FortificationsByAttribute)));
        // A hash set promises no order, so the lists could otherwise change places between
        // updates.
        s_sortedAttributes.Sort(STroopType.CompareTroopAttributes);
    }
}
