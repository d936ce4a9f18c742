namespace Tarvenor.Vocabulary;

/// Who is ranked.
public enum UiLeaderboardContext
{
    Invalid = 0,
    Players = 1,
    Alliance = 2,
}
