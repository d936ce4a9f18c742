/*
 * Fills a grid with one entry per reward and later sends them off to the inventory one after
 * another.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Rewards;

/// Rewards side by side.
public sealed class UiRewardList : UiList
{
    [Authored] public GridLayout m_grid;
    [Authored] public int m_mostInALine = 7;
    /// Seconds by which each one flies longer than the one before.
    [Authored] public float m_durationIncreasePerEntry = 0.3f;

    public void SetRewards(IReadOnlyList<Resp.Reward> rewards)
    {
        // Few rewards get just as many columns: 3 rewards make 3, while 10 make 7 and wrap.
        m_grid.ConstraintCount = Math.Min(rewards.Count, m_mostInALine);
        BeginRefill();
        foreach (var reward in rewards) ((UiRewardListEntry)AddEntry()).SetReward(reward);
        EndRefill();
    }

    public void AnimatedToInventory()
    {
        // With 0.3 the first entry gets 0 extra seconds and the fourth 0.9.
        for (int i = 0; i < GetEntryCount(); i++) ((UiRewardListEntry)GetEntry(i)!).AnimateToInventory(i * m_durationIncreasePerEntry);
    }
}
