namespace Tarvenor.Vocabulary;

/// <summary>Who is ranked.</summary>
public enum UiLeaderboardContext
{
    Invalid = 0,
    Players = 1,
    Alliance = 2,
}
