namespace Tarvenor.Rules.Tables;

/// One research of a temple or of the alliance, in one or three stages.
/// <param name="Name">"TROOP_ATTACK" stands for "DP_TROOP_ATTACK_1" to "…_3"; a whole id stands for itself.</param>
/// <param name="UnlockedAt">The temple's or the alliance's level for the first stage.</param>
public sealed record PowerKind(string Name, Shr.ModifierTarget Target, float PerLevel, int UnlockedAt)
{
    public int Levels { get; init; } = 5;
    /// The value is added as it is, not as a share.
    public bool IsAbsolute { get; init; }
    /// The kind of troops that can be trained from then on, and nothing else happens.
    public string? Unlocks { get; init; }
    /// What has to be done first, beside the stage before.
    public string? After { get; init; }
    /// One for each stage.
    public IReadOnlyList<string> Ids => Name.StartsWith("DP_", StringComparison.Ordinal) ? [Name] : [$"DP_{Name}_1", $"DP_{Name}_2", $"DP_{Name}_3"];
}
