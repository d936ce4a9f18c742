/*
 * Shows one table for each troop attribute found in the report, along with the roles of both
 * sides. `UpdateContent` collects the attributes, clones the template until there are enough
 * tables, and initializes as many as it needs. The attributes come from `ViewModel`, which is not
 * given a report id here, so it must have been initialized with the same report before.
 */
using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>A table for each attribute that the troops of either side have. The reader's side is on the left.</summary>
public sealed class UiReportPartiesTroopDetails : UiReportView
{
    readonly HashSet<UiTroopAttribute> m_attributes = [];
    readonly List<UiTroopAttribute> m_sortedAttributes = [];
    readonly List<UiReportPartiesTroopsByAttribute> m_filled = [];

    [Inject] public UiReportViewModel ViewModel { get; set; }

    [Authored] public UiReportRole m_roleLeft, m_roleRight;
    /// <summary>A template, which is never shown itself.</summary>
    [Authored] public UiReportPartiesTroopsByAttribute m_troopsByAttribute;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isAttacker = ReportData.IsAttackReport(ReportId);
        m_roleLeft.Initialize(ReportId, isAttacker, ReportParticipantRole.Invalid);
        m_roleRight.Initialize(ReportId, !isAttacker, ReportParticipantRole.Invalid);
        CollectAttributes();
        while (m_filled.Count < m_sortedAttributes.Count) m_filled.Add(UiBehaviour.CloneScenode(m_troopsByAttribute));
        for (int i = 0; i < m_filled.Count; i++)
        {
            // Surplus tables are kept for reuse and only hidden: with three clones and two
            // attributes, the third is switched off and keeps its old rows.
            m_filled[i].SceneObject.SetActive(i < m_sortedAttributes.Count);
            if (i < m_sortedAttributes.Count) m_filled[i].Initialize(ReportId, m_sortedAttributes[i]);
        }
    }

    void CollectAttributes()
    {
        m_attributes.Clear();
        foreach (bool attacker in new[] { true, false })
            foreach (var troop in ViewModel.GetTroopsByAttribute(attacker).Values)
                if (troop.type == ReportTroopType.Total) m_attributes.Add(troop.attribute);
        // The set has dropped the attributes that both sides share, but it has no order, so a list
        // is needed for sorting.
        m_sortedAttributes.Clear();
        m_sortedAttributes.AddRange(m_attributes);
        m_sortedAttributes.Sort(STroopType.CompareTroopAttributes);
    }
}
