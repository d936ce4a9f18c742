namespace Tarvenor.Server.Services.Reports;

/// One side of a fight, apart from its troops.
/// <param name="People">Who fought, the leader first; nobody for the inhabitants of a dungeon.</param>
/// <param name="City">That of the leader.</param>
/// <param name="Modifiers">Those of the leader, without those of the listed guardians, which clients add by themselves.</param>
sealed record FightSide(
    IReadOnlyList<Shr.PlayerInfo> People, Shr.Coordinates City, IReadOnlyList<Shr.GuardianValues> Guardians, IReadOnlyList<Shr.Modifier> Modifiers)
{
    public Shr.PlayerInfo? Leader => People.FirstOrDefault();
}
