namespace Tarvenor.Vocabulary;

/// <summary>How far the player is with a step of the daily rewards.</summary>
public enum DailyRewardsTierState
{
    Ongoing = 0,
    Reached = 1,
    Claimed = 2,
}
