namespace Tarvenor.Vocabulary;

/// <summary>Ranks of an alliance, lowest first; the wire counts the other way round.</summary>
public enum UiAllianceRank
{
    Invalid = -1,
    Rank1 = 0,
    Rank2 = 1,
    Rank3 = 2,
    Council = 3,
    Leader = 4,
    Count = 5,
}
