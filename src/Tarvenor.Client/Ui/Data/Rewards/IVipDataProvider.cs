namespace Tarvenor.Ui.Data.Rewards;

/// <summary>The player as a VIP: how long, how far to the next level, and what levels bring.</summary>
public interface IVipDataProvider
{
    bool IsActive();
    /// <summary>-1 for who was never a VIP, below 0 for who is none any more.</summary>
    int GetRemainingTime();
    /// <summary>0..1 on the way to the next level.</summary>
    float GetLevelProgress();
    int GetRequiredPointsForLevel(int level);
    int GetMaxVipLevel();
    bool IsAtMaxVipLevel();
    bool IsLoginStreakDataValid();
    /// <summary>On the server's clock.</summary>
    long GetNextLoginStreakRewardClaimableAt();
    int GetCurrentClaimedLoginStreakDay();
    /// <summary>-1 if no level brings it first.</summary>
    int GetUnlockLevel(UiModifierTarget target);
    /// <summary>Once for each reward.</summary>
    bool ShouldShowLoginStreakPopup();
}
