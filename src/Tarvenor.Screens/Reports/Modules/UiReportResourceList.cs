/*
 * Rebuilds a list of loot rows, one for each resource type or reward type of the report. SetType
 * stores what to show and requests an update only if something has changed, and UpdateContent
 * reads the stored values.
 */
namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>The resources or items of a report.</summary>
public sealed class UiReportResourceList : UiReportList
{
    LootType m_type;
    bool m_negative;

    public void SetType(LootType type, bool negative)
    {
        if (type == m_type && negative == m_negative) return;
        (m_type, m_negative) = (type, negative);
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The loop passes i on as the index, so this count must belong to the getter that the
        // entry uses for the same m_type.
        int count = m_type == LootType.Resource ? ReportData.GetResourceTypeCount(ReportId) : ReportData.GetRewardTypeCount(ReportId);
        BeginRefill();
        for (int i = 0; i < count; i++) ((UiReportResourceEntry)AddEntry()).Initialize(ReportId, i, m_type, m_negative);
        EndRefill();
    }
}
