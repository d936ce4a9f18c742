namespace Tarvenor.Vocabulary;

/// The pages of the affairs screen.
public enum AffairsSubscreen
{
    None = 0,
    Missions = 2,
    Events = 4,
    DailyRewards = 8,
}
