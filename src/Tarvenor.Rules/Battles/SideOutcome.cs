namespace Tarvenor.Rules.Battles;

/// What a battle did to one of its sides.
/// <param name="Troops">One entry for each kind of troops of each owner.</param>
/// <param name="Strength">The side's share of all strength in the last phase, in percent.</param>
/// <param name="IsWipedOut">True if the side had troops and not even wounded or undead are left; fortifications do not count.</param>
/// <param name="Damage">What the side dealt, by kind of damage.</param>
/// <param name="Protection">What the side withstood, by kind of damage.</param>
public sealed record SideOutcome(
    IReadOnlyList<TroopFate> Troops, double Strength, bool IsWipedOut, List<Shr.BattleDamage> Damage, List<Shr.BattleDamage> Protection)
{
    /// The troops of one owner, by his position among all who fought.
    public IEnumerable<TroopFate> Of(int owner) => Troops.Where(fate => fate.Owner == owner);
}
