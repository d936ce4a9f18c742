/*
 * Tests two calculations behind the alliance screens without building any view: which page of
 * search results is requested next, and how players are ordered. The window is driven by
 * alternating visible ranges with calls to Advance, which tells whether a new request is due.
 */
using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Screens.Alliances.Members;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Screens;

/// <summary>Tests the calculations of the alliance screens.</summary>
public sealed class AllianceScreenTests
{
    sealed record Player(string Name, long Power = 0, UiAllianceRank Rank = UiAllianceRank.Rank1) : IAlliancePlayerData
    {
        public long Id => 1;
        public int VipLevel => 0;
        public int Avatar => 0;
    }

    [Fact]
    public void Search_results_are_requested_as_they_come_into_view()
    {
        var window = new AllianceSearchWindow();
        window.SetVisibleRange(0, 8);
        Assert.True(window.Advance());
        Assert.Equal((0, 18), (window.RequestOffset, window.RequestCount));
        window.SetVisibleRange(9, 8);
        Assert.False(window.Advance());
        // Rows 10 to 17 reach the last of the 18 requested rows, so the next page is due; rows 9
        // to 16 did not.
        window.SetVisibleRange(10, 8);
        Assert.True(window.Advance());
        Assert.Equal((18, 18), (window.RequestOffset, window.RequestCount));
        Assert.False(window.SetVisibleRange(10, 8) || window.Advance());

        // After a reset, paging starts over, so the second page begins at 18 again, not at 36.
        window.Reset();
        Assert.True(window.Advance());
        window.SetVisibleRange(10, 8);
        Assert.True(window.Advance());
        Assert.Equal(18, window.RequestOffset);
    }

    [Fact]
    public void Players_are_sorted_by_rank_then_power_then_name() => Assert.Equal(
        ["Leader", "Strong", "B", "a"],
        new Player[] { new("a"), new("Strong", 5), new("Leader", 1, UiAllianceRank.Leader), new("B") }
            .Order(AlliancePlayerOrder.s_instance).Select(player => player.Name));
}
