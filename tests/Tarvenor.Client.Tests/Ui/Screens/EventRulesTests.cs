/*
 * Tests the rules of the scheduled event screens as plain function calls: the filling of the tier
 * bar, the mark on a milestone, the grouping of point sources and the choice of the countdown.
 */
using Tarvenor.Ui.Screens.ScheduledEvents;
using Tarvenor.Ui.Widgets.ProgressBars;
using static Tarvenor.Ui.Screens.ScheduledEvents.MilestoneMark;
using static Tarvenor.Vocabulary.UiGameEventTriggerActionType;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class EventRulesTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(100, 1 / 3f)]
    [InlineData(200, 0.5f)]
    [InlineData(650, 5 / 6f)]
    [InlineData(5000, 1)]
    public void Tiers_share_the_bar_equally(long points, float filled)
    {
        // Each of the three tiers fills a third of the bar, whatever its span. 650 points fill two
        // thirds plus half of the last third, as (650 − 300) / 700 = 0.5, which gives 5/6. Points
        // above the last tier stop at 1.
        long[] tiers = [100, 300, 1000];
        Assert.Equal(filled, TierProgress.Of(points, tiers.Length, tier => tiers[tier]), 0.00001f);
        Assert.Equal(0, TierProgress.Of(points, 0, _ => 0));
    }

    /// <param name="running">The running stage; −1 after the event.</param>
    [Theory]
    [InlineData(1, 1, false, None)]
    [InlineData(2, 1, false, None)]
    [InlineData(0, 1, false, Missed)]
    [InlineData(3, -1, true, Missed)]
    public void Milestones_count_as_missed_once_their_stage_is_over(int stage, int running, bool isOver, MilestoneMark mark)
    {
        Assert.Equal(mark, UiScheduledEventProgressBarMilestone.GetMark(isReached: false, showsMissed: true, stage, running, isOver));
        // A reached milestone keeps its mark whatever the stage, and showsMissed only affects
        // those not reached.
        Assert.Equal(Reached, UiScheduledEventProgressBarMilestone.GetMark(isReached: true, showsMissed: true, stage, running, isOver));
        Assert.Equal(None, UiScheduledEventProgressBarMilestone.GetMark(isReached: false, showsMissed: false, stage, running, isOver));
    }

    [Fact]
    public void Deeds_are_explained_in_groups_by_importance()
    {
        // Related actions collapse into one that stands for the group, which need not be among
        // those passed in, as CollectFromFarmingGround shows.
        Assert.Equal([CollectFromFarmingGround, Build, KillEnemyTroops], PointSources.Sort([KillEnemyTroops, CollectFromShrine, Build, RaidDungeon]));
        Assert.Equal([TrainTroops], PointSources.Sort([TrainFortifications, TrainTroops]));
    }

    /// <summary>
    /// −1 means that there is no end time, so it loses to any real time and remains only when
    /// nothing else is there.
    /// </summary>
    [Theory]
    [InlineData(250, new[] { 100, 4000 }, 100)]
    [InlineData(250, new int[0], 250)]
    [InlineData(-1, new[] { -1, 90 }, 90)]
    [InlineData(-1, new[] { -1 }, -1)]
    public void Event_that_ends_first_is_counted_down(long stage, int[] others, long shown) =>
        Assert.Equal(shown, others.Aggregate(stage, (soonest, other) => UiEventFloater.GetSooner(soonest, other)));
}
