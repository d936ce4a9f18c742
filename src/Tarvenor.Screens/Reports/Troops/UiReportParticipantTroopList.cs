/*
 * Lists the troops of one player that match an attribute and a troop type. Initialize stores this
 * filter and marks the view dirty. UpdateContent then gets the matching troops and their sum from
 * the player's view model, writes the header, and refills the rows in sorted order. The troops
 * pass through a static list that all instances share, so its content is valid only during one
 * update.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The troops of one participant with the same attribute, the highest tier first.</summary>
public sealed class UiReportParticipantTroopList : UiReportView
{
    /// <summary>
    /// A buffer that saves a new list per update. Nothing may keep a reference to it, since the
    /// next instance to update uses it too.
    /// </summary>
    static readonly List<ReportTroop> s_troops = [];

    [Inject] public UiReportViewModel ViewModel { get; set; }

    /// <summary>Attribute and total number of the troops. Hidden if the list contains all attributes.</summary>
    [Authored] public SceneObject m_header;
    [Authored] public Text m_type, m_amount;
    /// <summary>Its entries are `UiReportParticipantTroopListEntry`.</summary>
    [Authored] public UiList m_rows;

    long m_playerId = -1;
    UiTroopAttribute m_attribute;
    ReportTroopType m_troopType = ReportTroopType.Invalid;

    public void Initialize(long reportId, long playerId, UiTroopAttribute attribute, ReportTroopType type)
    {
        (m_playerId, m_attribute, m_troopType) = (playerId, attribute, type);
        ReportId = reportId;
        // Needed besides setting the id, because the player or the filter can change within the
        // same report.
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var player = ViewModel.GetPlayerViewModel(m_playerId);
        // The sum is taken before the troops without an id are removed, so that removal does not
        // reduce the number in the header.
        int sum = player.GetFilteredTroopList(m_troopType, UiTroopId.INVALID, m_attribute, UiTroopCategory.All, s_troops);
        m_header.SetActive(m_attribute != UiTroopAttribute.All);
        m_type.Value = UiTextTools.GetTroopAttributeText(m_attribute, plural: true);
        m_amount.Value = ReportTexts.Fill("total_format", FormatTroops(sum, m_troopType));
        // Without an id there is neither an icon nor a name to show.
        s_troops.RemoveAll(troop => troop.id == UiTroopId.INVALID);
        // Comparing b with a sorts downwards: ids 3, 7, 5 become 7, 5, 3.
        s_troops.Sort(static (a, b) => b.id.CompareTo(a.id));
        m_rows.BeginRefill();
        foreach (var troop in s_troops) Show(troop, player, (UiReportParticipantTroopListEntry)m_rows.AddEntry());
        m_rows.EndRefill();
    }

    /// <summary>Reports without a fight show only the number.</summary>
    void Show(ReportTroop troop, UiReportMorePlayerInfoViewModel player, UiReportParticipantTroopListEntry entry)
    {
        // In the other case the amount is the total, and the three fates are looked up by the
        // troop's id.
        if (m_troopType != ReportTroopType.Total) entry.Set(troop.id, FormatTroops(troop.amount, m_troopType));
        else
            entry.Set(troop.id, troop.amount, player.GetTroopAmount(troop.id, ReportTroopType.Survived),
                player.GetTroopAmount(troop.id, ReportTroopType.Injured), player.GetTroopAmount(troop.id, ReportTroopType.Killed));
    }
}
