namespace Tarvenor.Ui.Data.Rewards;

/// <summary>Rewards for days on which the player logs in, one after the other. Days count from 1.</summary>
public interface IDailyLoginDataProvider
{
    /// <summary>The server has told how far the player is.</summary>
    bool IsDataValid();
    /// <summary>On the server's clock.</summary>
    long GetNextRewardClaimableAt();
    int GetLastClaimedDay();
    bool IsCurrentDayClaimable();
    RewardState GetStateForDay(int day);
    Resp.Reward? GetRewardForDay(int day);
    int GetDaysCount();
}
