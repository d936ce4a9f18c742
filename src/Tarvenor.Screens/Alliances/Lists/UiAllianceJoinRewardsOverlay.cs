/*
 * Rebuilds the gift list from the startup data on each content update, adding one entry per reward
 * between BeginRefill and EndRefill.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>Shows what a player gets for joining his first alliance.</summary>
public sealed class UiAllianceJoinRewardsOverlay : UiServerDrivenView
{
    [Authored] public UiList m_list;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_list.BeginRefill();
        // The cast needs the list's entries to be UiAllianceJoinRewardListEntry; another type
        // throws here.
        foreach (var reward in Data.StartupDataModel.GetAllianceJoinRewards())
            ((UiAllianceJoinRewardListEntry)m_list.AddEntry()).m_itemSlot.SetReward(reward.category, reward.type, (int)reward.amount);
        m_list.EndRefill();
    }
}
