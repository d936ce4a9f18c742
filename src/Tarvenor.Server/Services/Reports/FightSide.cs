namespace Tarvenor.Server.Services.Reports;

/// One side of a fight, apart from its troops.
/// <param name="Leader">Null for the inhabitants of a dungeon.</param>
/// <param name="Modifiers">Without those of the listed guardians, which clients add by themselves.</param>
sealed record FightSide(Shr.PlayerInfo? Leader, Shr.Coordinates City, IReadOnlyList<Shr.GuardianValues> Guardians, IReadOnlyList<Shr.Modifier> Modifiers);
