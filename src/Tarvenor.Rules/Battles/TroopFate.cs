namespace Tarvenor.Rules.Battles;

/// <summary>The losses of one kind of troops in a fight.</summary>
/// <param name="Owner">The index of their owner among all participants.</param>
/// <param name="Killed">Does not include those that have risen as undead.</param>
public readonly record struct TroopFate(Shr.TroopId Troop, int Initial, int Injured = 0, int Killed = 0, int Raised = 0, int Owner = 0)
{
    public int Surviving => Initial - Injured - Killed - Raised;
}
