namespace Tarvenor.Rules.Tables;

/// <summary>A position in a research tree. Each tree repeats its rows in three stages, so each kind results in three powers.</summary>
/// <param name="Name">The middle part of the ids: "TROOP_ATTACK" results in "DP_TROOP_ATTACK_1" to "DP_TROOP_ATTACK_3".</param>
/// <param name="Needs">The columns of the required powers in the row above. For the first row, this is the last row of the previous stage.</param>
public sealed record PowerKind(string Name, Shr.ModifierTarget Target, float PerLevel, params int[] Needs)
{
    public int Levels { get; init; } = 5;
    /// <summary>True for an absolute value instead of a relative one.</summary>
    public bool IsAbsolute { get; init; }
    /// <summary>The troop or alliance building that the power unlocks. {0} is the tier.</summary>
    public string? Unlocks { get; init; }
    /// <summary>The ids and values of each stage, for kinds that do not follow the default pattern.</summary>
    public IReadOnlyList<(string Id, float PerLevel)>? Stages { get; init; }
}
