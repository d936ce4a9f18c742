namespace Tarvenor.Rules.Tables;

/// <summary>One stage of a <see cref="PowerKind"/>, which players research as a separate power.</summary>
/// <param name="UnlockedAt">The required level of the temple or the alliance.</param>
/// <param name="After">The ids of the powers that must have level 1 or higher.</param>
public sealed record Power(string Id, PowerKind Kind, float PerLevel, string? Unlocks, int UnlockedAt, IReadOnlyList<string> After);
