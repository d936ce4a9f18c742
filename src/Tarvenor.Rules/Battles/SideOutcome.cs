namespace Tarvenor.Rules.Battles;

/// <summary>The result of a battle for one side.</summary>
/// <param name="Troops">One entry for each kind of troops of each owner.</param>
/// <param name="Strength">The side's percentage of the total strength in the last phase.</param>
/// <param name="IsWipedOut">True if the side had troops and none are left, not even wounded or undead ones. Fortifications are ignored.</param>
/// <param name="Damage">The damage that the side has dealt, by kind.</param>
/// <param name="Protection">The damage that the side has resisted, by kind.</param>
public sealed record SideOutcome(
    IReadOnlyList<TroopFate> Troops, double Strength, bool IsWipedOut, List<Shr.BattleDamage> Damage, List<Shr.BattleDamage> Protection)
{
    /// <summary>Returns the troops of one owner, specified by the index among all participants.</summary>
    public IEnumerable<TroopFate> Of(int owner) => Troops.Where(fate => fate.Owner == owner);
}
