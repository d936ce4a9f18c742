namespace Tarvenor.Rules.Tables;

/// One stage of a <see cref="PowerKind"/>: what a player researches.
/// <param name="UnlockedAt">The level that the temple or the alliance must have.</param>
/// <param name="After">Ids of the powers that must be researched once before this one.</param>
public sealed record Power(string Id, PowerKind Kind, float PerLevel, string? Unlocks, int UnlockedAt, IReadOnlyList<string> After);
