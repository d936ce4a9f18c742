using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Rules;

/// <summary>Tells which marches are directed against other players. While one is out, its owner's city cannot have a shield.</summary>
public static class WarMarches
{
    /// <summary>The types outside rallies. An army that turns back, or gathers on the ground that it has conquered, gets another type.</summary>
    public static readonly IReadOnlyList<Shr.MarchType> Types = [MarchType_PLUNDER, MarchType_ESPIONAGE, MarchType_DESTRUCT];

    /// <summary>Of all that a rally can attack, only apostates belong to nobody.</summary>
    public static bool IsWarRally(Shr.TargetType target) => target != Shr.TargetType.TargetType_DUNGEON;

    /// <param name="target">For a march that joins a rally, the rally's target.</param>
    public static bool Contains(Shr.MarchType type, Shr.TargetType target) =>
        Types.Contains(type) || type is MarchType_RALLY_ATTACK or MarchType_RALLY_SUPPORT && IsWarRally(target);
}
