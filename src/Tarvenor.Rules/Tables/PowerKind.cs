namespace Tarvenor.Rules.Tables;

/// One place in a research tree. Every tree repeats its rows in three stages, so each kind yields three powers.
/// <param name="Name">"TROOP_ATTACK" stands for "DP_TROOP_ATTACK_1" to "DP_TROOP_ATTACK_3".</param>
/// <param name="Needs">Columns of the row above whose powers must be researched once. For the first row these are in the last row of the stage before.</param>
public sealed record PowerKind(string Name, Shr.ModifierTarget Target, float PerLevel, params int[] Needs)
{
    public int Levels { get; init; } = 5;
    /// True if the value is added as it is, not as a share.
    public bool IsAbsolute { get; init; }
    /// The troop or alliance building that the power unlocks; {0} is the tier.
    public string? Unlocks { get; init; }
    /// Ids and values per stage, for kinds that do not follow the usual pattern.
    public IReadOnlyList<(string Id, float PerLevel)>? Stages { get; init; }
}
