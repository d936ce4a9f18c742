/*
 * Checks how daily activities turn into points and how points open reward tiers. The first test
 * calls the static conversion directly. The second loads activity types and milestones into the
 * startup data, sets the claimed milestones, pushes progress through the service as the server
 * would, and reads tiers and tasks back from the data provider.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.DailyRewards;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Model;

public sealed class DailyRewardsTests
{
    /// <summary>
    /// Points are whole steps times points per step, cut at the maximum: 7 / 2 gives 3 steps and 30
    /// points, so 25 are earned. Zero actions per step must give 0 instead of a division by zero,
    /// and long.MaxValue must end at the cap of 25 without wrapping when it becomes an int.
    /// </summary>
    [Theory]
    [InlineData(7, 2, 10, 25, 25)]
    [InlineData(1, 2, 10, 25, 0)]
    [InlineData(3, 0, 10, 25, 0)]
    [InlineData(long.MaxValue, 1, 1, 25, 25)]
    public void Only_whole_steps_earn_points(long done, int actions, int points, int most, int earned) => Assert.Equal(earned, DailyRewardsModel.ValueToPoints(
        new() { value = done }, new() { actionsForOneStep = actions, pointsPerStep = points, maximumPoints = most }));

    [Fact]
    public void Points_open_tiers_until_they_are_claimed()
    {
        using var rig = new FeatureRig();
        rig.Get<StartupDataModel>().Initialize(new()
        {
            dailyPlayerActivityTypes =
            [
                new() { activityType = "MONSTERS_KILLED", actionsForOneStep = 1, pointsPerStep = 10, maximumPoints = 50 },
                new() { activityType = "CHEST_OPENED", actionsForOneStep = 1, pointsPerStep = 10 },
                new() { activityType = "A_NEW_DEED", actionsForOneStep = 1, pointsPerStep = 10, maximumPoints = 50 },
                new() { activityType = "ANOTHER_NEW_DEED", actionsForOneStep = 1, pointsPerStep = 10, maximumPoints = 50 },
            ],
            dailyPlayerActivityMilestones =
            [
                new() { milestone = 1, milestoneThreshold = 10 },
                new() { milestone = 2, milestoneThreshold = 20 },
                new() { milestone = 3, milestoneThreshold = 30 },
            ],
        }, "");
        rig.Get<DailyRewardsModel>().Initialize(new() { dailyPlayerActivityMilestones = [new() { milestone = 1, claimedAt = 5 }] });
        Assert.Single(rig.Errors);          // one of the two task types is unknown to this version and skipped
        rig.Errors.Clear();
        rig.Push<IDailyRewardsService>(new Resp.DailyPlayerActivity { activityType = "MONSTERS_KILLED", value = 2 });
        rig.Push<IDailyRewardsService>(new Resp.DailyPlayerActivity { activityType = "CHEST_OPENED", value = 9 });

        // Two kills give 20 points, enough for the threshold of 20 but not for 30. The nine
        // chests, whose type leaves maximumPoints unset, add nothing; otherwise the third tier
        // would be reached.
        var data = rig.Get<IDailyRewardsDataProvider>();
        Assert.Equal([DailyRewardsTierState.Claimed, DailyRewardsTierState.Reached, DailyRewardsTierState.Ongoing],
            Enumerable.Range(0, 3).Select(data.GetTierState));
        var task = new DailyRewardsTask();
        Assert.True(data.GetTask(task, 0));
        Assert.Equal((DailyRewardsTaskType.KillMonster, 2, 20, 50), (task.m_type, task.m_actionsReached, task.m_pointsReached, task.m_pointsTotal));
    }
}
