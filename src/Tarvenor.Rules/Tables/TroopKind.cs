namespace Tarvenor.Rules.Tables;

/// <summary>A role of troops, which exists in four tiers. All values are those of the first tier.</summary>
/// <param name="Name">The name in ids, such as "DAMAGER".</param>
/// <param name="Attack">The attack in the field. <paramref name="Siege"/> is the attack against fortifications.</param>
public sealed record TroopKind(string Name, Shr.TroopType Type, Shr.TroopAttribute Attribute,
    double Attack, double Siege, double Defense, float Speed, float Loot)
{
    /// <summary>Returns an id such as "TROOP_T1_DAMAGER", "UNDEAD_T1" or "FORTIFICATION_T1_DAMAGER".</summary>
    public Shr.TroopId IdOf(int tier) => Enum.Parse<Shr.TroopId>("TroopId_" + string.Format(null, Name, tier));
}
