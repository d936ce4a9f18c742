/*
 * Shows one gain or loss of a report in an item slot, read by its index from either the report's
 * resources or its rewards.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>A row with one gain or loss.</summary>
public sealed class UiReportResourceEntry : UiListEntry
{
    [Authored] public UiItemSlot m_item;

    public void Initialize(long reportId, int index, LootType type, bool negative)
    {
        var reports = Data.ReportDataProvider;
        m_item.m_itemCount!.Color = negative ? Theme.Negative : Theme.Sand100;
        // The tilde marks amounts that are only estimates.
        m_item.m_countFormat = reports.AreResourcesEstimated(reportId) ? "~{0}" : "{0}";
        // Resources and rewards are numbered separately, so the index must come from the count of
        // the same kind.
        if (type == LootType.Resource)
            m_item.SetResource(reports.GetResourceType(reportId, index), reports.GetResourceAmount(reportId, index), amountAsNegative: negative);
        else if (reports.GetReward(reportId, index, out string? category, out string? reward, out int amount))
            m_item.SetReward(category ?? "", reward ?? "", amount, negative);
    }
}
