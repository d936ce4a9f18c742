namespace Tarvenor.Rules.Tables;

/// One role of troops, which comes in four tiers. All values are those of the first tier.
/// <param name="Name">As in ids: "DAMAGER".</param>
/// <param name="Attack">In the field; against walls it is <paramref name="Siege"/>.</param>
public sealed record TroopKind(string Name, Shr.TroopType Type, Shr.TroopAttribute Attribute,
    double Attack, double Siege, double Defense, float Speed, float Loot)
{
    /// "TROOP_T1_DAMAGER", "UNDEAD_T1", "FORTIFICATION_T1_DAMAGER".
    public Shr.TroopId IdOf(int tier) => Enum.Parse<Shr.TroopId>("TroopId_" + string.Format(null, Name, tier));
}
