namespace Tarvenor.Vocabulary;

/// <summary>By what players are ranked.</summary>
public enum UiLeaderboardType
{
    Invalid = 0,
    ByPower = 1,
    ByKilledTroops = 2,
    ByKilledMonsters = 3,
}
