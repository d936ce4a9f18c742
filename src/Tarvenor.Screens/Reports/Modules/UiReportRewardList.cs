/*
 * Copies a report's rewards into the objects that the reward list shows. UpdateContent reads from
 * index 0 until GetReward returns false, so it needs no count.
 */
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>A gift without further explanation.</summary>
public sealed class UiReportRewardList : UiReportView
{
    [Authored] public UiRewardList m_itemList;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var rewards = new List<Resp.Reward>();
        for (int i = 0; ReportData.GetReward(ReportId, i, out string? category, out string? type, out int amount); i++)
            rewards.Add(new() { category = category ?? "", type = type ?? "", amount = amount });
        m_itemList.SetRewards(rewards);
    }
}
