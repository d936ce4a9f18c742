/*
 * Fills three separate models with times relative to `now`, so that their states hold when the
 * sample starts.
 */
using Tarvenor.Model.Cities;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.DailyRewards;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>A visitor's chest on its way, a daily gift that can be claimed, and half of the day's tasks.</summary>
sealed class SampleRewards : ISampleData
{
    public void Fill(Binder binder, long now)
    {
        binder.Get<VisitorModel>().Initialize(new() { id = 1, chestType = "CONTINUOUS_REWARD_CHEST_2", nextAvailableAt = now + 8_049 });
        // The claim time equals the current time, so there is nothing left to wait for.
        binder.Get<DailyLoginModel>().UpdateNextRewardClaimableAt(now);
        // The claim lies 600 before `now` and the reset 30,000 after it, which puts both in the
        // same day of tasks.
        binder.Get<DailyRewardsModel>().Initialize(new()
        {
            nextDailyActivityResetAt = now + 30_000,
            dailyPlayerActivities =
            [
                Done("LOGIN", 1), Done("BUILDINGS_UPGRADED", 3), Done("GOLD_FARMED", 3_200), Done("MONSTERS_KILLED", 4), Done("TROOPS_TRAINED", 30),
            ],
            dailyPlayerActivityMilestones = [new() { id = 1, milestone = 1, claimedAt = now - 600 }],
        });
    }

    static Resp.DailyPlayerActivity Done(string type, long count) => new() { activityType = type, value = count };
}
