namespace Tarvenor.Ui.Data.Rewards;

/// Rewards for days on which the player logs in, one after the other. Days count from 1.
public interface IDailyLoginDataProvider
{
    /// The server has told how far the player is.
    bool IsDataValid();
    /// On the server's clock.
    long GetNextRewardClaimableAt();
    int GetLastClaimedDay();
    bool IsCurrentDayClaimable();
    RewardState GetStateForDay(int day);
    Resp.Reward? GetRewardForDay(int day);
    int GetDaysCount();
}
