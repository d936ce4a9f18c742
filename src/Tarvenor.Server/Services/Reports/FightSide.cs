namespace Tarvenor.Server.Services.Reports;

/// <summary>One side of a fight, without its troops.</summary>
/// <param name="People">The participants, the leader first. Empty for the inhabitants of a dungeon.</param>
/// <param name="City">The coordinates of the leader's city.</param>
/// <param name="Modifiers">The leader's modifiers. Those of the listed guardians are not included, because clients add them.</param>
sealed record FightSide(
    IReadOnlyList<Shr.PlayerInfo> People, Shr.Coordinates City, IReadOnlyList<Shr.GuardianValues> Guardians, IReadOnlyList<Shr.Modifier> Modifiers)
{
    public Shr.PlayerInfo? Leader => People.FirstOrDefault();
}
