/*
 * The window is fed with scroll positions, answers and times, and returns the offset and count to
 * request, or null when nothing is to be sent. Paging of the winners is a separate pure function.
 */
using Tarvenor.Ui.Screens.Alliances.Donations;
using Tarvenor.Ui.Screens.Leaderboards;

namespace Tarvenor.Client.Tests.Ui.Screens;

/// <summary>Tests which rows of a leaderboard are requested, and how its winners are divided into pages.</summary>
public sealed class LeaderboardTests
{
    readonly LeaderboardWindow _window = new();

    [Fact]
    public void Rows_around_the_view_are_requested_once_until_the_answer_comes()
    {
        Assert.Equal((0, 18), _window.Scroll(0, 8, now: 1));
        Assert.Null(_window.Scroll(30, 8, now: 1.5));
        // Ten rows are added on both sides of the view: 30 − 10 = 20 and 8 + 20 = 28. At the top
        // nothing lies above, so only 18 were requested.
        Assert.Equal((20, 28), _window.Answer(now: 2));         // the visible rows are outside the requested range
        Assert.Null(_window.Answer(now: 2.5));
        Assert.Equal((21, 28), _window.Scroll(31, 8, now: 3));
    }

    [Fact]
    public void A_lost_answer_is_requested_again_when_the_view_has_moved()
    {
        _window.Scroll(0, 8, now: 1);
        Assert.Null(_window.Wait(now: 5));
        _window.Scroll(12, 8, now: 5);
        Assert.Equal((2, 28), _window.Wait(now: 5));
    }

    /// <summary>
    /// Pages start at multiples of 3. With four winners, both directions lead from 0 to 3; without
    /// winners the offset stays 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 4, 3)]
    [InlineData(3, 1, 4, 0)]
    [InlineData(0, -1, 4, 3)]
    [InlineData(0, -1, 0, 0)]
    public void Winners_are_paged_in_a_circle(int offset, int by, int count, int next) => Assert.Equal(next, PodiumPages.Turn(offset, by, count, length: 3));
}
