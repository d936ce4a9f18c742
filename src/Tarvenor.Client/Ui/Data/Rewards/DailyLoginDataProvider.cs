/*
 * Combines the login model's claim progress with the server's clock to tell which day's reward is
 * claimed, ready or still locked.
 */
using Tarvenor.Model.DailyLogins;
using Tarvenor.Ui.Data.Times;

namespace Tarvenor.Ui.Data.Rewards;

/// <summary>Reads how far the player is with the rewards for logging in.</summary>
public sealed class DailyLoginDataProvider : IDailyLoginDataProvider
{
    [Inject] public DailyLoginModel DailyLoginModel { get; set; }
    [Inject] public IServerTimeDataProvider ServerTimeDataProvider { get; set; }

    public bool IsDataValid() => DailyLoginModel.IsCurrentDataLoaded();
    public long GetNextRewardClaimableAt() => DailyLoginModel.GetNextRewardClaimableAt();
    public int GetLastClaimedDay() => DailyLoginModel.GetCurrentClaimedDay();
    /// <summary>
    /// A time of 0 means that none is set; without this test it would pass for a moment in the
    /// past.
    /// </summary>
    public bool IsCurrentDayClaimable() => GetNextRewardClaimableAt() != 0 && ServerTimeDataProvider.IsTimeNowOrInThePast(GetNextRewardClaimableAt());

    public RewardState GetStateForDay(int day)
    {
        if (day < 1 || day > GetDaysCount() || !IsDataValid()) return RewardState.Invalid;
        // With day 3 claimed last, days 1 to 3 are Claimed, day 5 and later are Locked, and day 4
        // depends on the clock.
        if (day <= GetLastClaimedDay()) return RewardState.Claimed;
        if (day > GetLastClaimedDay() + 1) return RewardState.Locked;
        return IsCurrentDayClaimable() ? RewardState.ReadyToBeClaimed : RewardState.LockedForNextDay;
    }

    public Resp.Reward? GetRewardForDay(int day) => DailyLoginModel.GetReward(day);
    public int GetDaysCount() => DailyLoginModel.GetCycleDayCount();
}
