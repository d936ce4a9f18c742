namespace Tarvenor.Vocabulary;

/// By what players are ranked.
public enum UiLeaderboardType
{
    Invalid = 0,
    ByPower = 1,
    ByKilledTroops = 2,
    ByKilledMonsters = 3,
}
