namespace Tarvenor.Vocabulary;

/// <summary>The pages of the affairs screen.</summary>
public enum AffairsSubscreen
{
    None = 0,
    Missions = 2,
    Events = 4,
    DailyRewards = 8,
}
