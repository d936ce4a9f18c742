namespace Tarvenor.Ui.Data.Rewards;

/// How a day's reward stands.
public enum RewardState
{
    Invalid = 0,
    Claimed = 1,
    Expired = 2,
    ReadyToBeClaimed = 3,
    /// Others come before it.
    Locked = 4,
    LockedForNextDay = 5,
}
