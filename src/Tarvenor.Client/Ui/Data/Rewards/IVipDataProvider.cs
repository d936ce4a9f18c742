namespace Tarvenor.Ui.Data.Rewards;

/// The player as a VIP: how long, how far to the next level, and what levels bring.
public interface IVipDataProvider
{
    bool IsActive();
    /// -1 for who was never a VIP, below 0 for who is none any more.
    int GetRemainingTime();
    /// 0..1 on the way to the next level.
    float GetLevelProgress();
    int GetRequiredPointsForLevel(int level);
    int GetMaxVipLevel();
    bool IsAtMaxVipLevel();
    bool IsLoginStreakDataValid();
    /// On the server's clock.
    long GetNextLoginStreakRewardClaimableAt();
    int GetCurrentClaimedLoginStreakDay();
    /// -1 if no level brings it first.
    int GetUnlockLevel(UiModifierTarget target);
    /// Once for each reward.
    bool ShouldShowLoginStreakPopup();
}
