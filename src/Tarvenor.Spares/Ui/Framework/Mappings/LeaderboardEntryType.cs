namespace Tarvenor.Ui.Framework.Mappings;

/// <summary>What a leaderboard row shows.</summary>
public enum LeaderboardEntryType
{
    TopEntry = 0,
    DefaultEntry = 1,
    OwnEntryPlayer = 2,
    OwnEntryAlliance = 3,
    Ally = 4,
    TopRank = 5,
}
