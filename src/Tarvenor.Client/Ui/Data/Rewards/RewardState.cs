namespace Tarvenor.Ui.Data.Rewards;

/// <summary>How a day's reward stands.</summary>
public enum RewardState
{
    Invalid = 0,
    Claimed = 1,
    Expired = 2,
    ReadyToBeClaimed = 3,
    /// <summary>Others come before it.</summary>
    Locked = 4,
    LockedForNextDay = 5,
}
