namespace Tarvenor.Rules.Battles;

/// What became of one kind of troops in a fight.
/// <param name="Owner">The position of their owner among all who fought.</param>
/// <param name="Killed">Without those who rose as undead.</param>
public readonly record struct TroopFate(Shr.TroopId Troop, int Initial, int Injured = 0, int Killed = 0, int Raised = 0, int Owner = 0)
{
    public int Surviving => Initial - Injured - Killed - Raised;
}
