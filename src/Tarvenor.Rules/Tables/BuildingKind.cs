namespace Tarvenor.Rules.Tables;

/// The definition of a building type, from which the data of all its levels is derived.
public sealed record BuildingKind(Shr.BuildingType Type, CityRing Ring, Growth Cost, Growth Seconds)
{
    /// The palace level that the building requires.
    public int UnlockedAt { get; init; } = 1;
    /// The maximum number per city: at the palace level that unlocks the building, and at the highest palace level.
    public (int First, int Most) Amount { get; init; } = (1, 1);

    /// True for buildings of the outer ring that are also allowed in the middle one.
    public bool AlsoMiddle { get; init; }

    public (Shr.ResourceName Resource, Growth PerHour)[] Produces { get; init; } = [];
    public (Shr.ResourceName Resource, Growth Size)[] Stores { get; init; } = [];
    public (Shr.CapacityType Type, Growth Amount)? Capacity { get; init; }
    public (Shr.SupportedType Type, Growth Amount)? Supports { get; init; }
    /// The bonus that each level adds: 0.01 for 1 %.
    public (Shr.ModifierTarget Target, float PerLevel)? Bonus { get; init; }
    public (Shr.ModifierTarget Target, float PerLevel)? AbsoluteBonus { get; init; }
    /// Above this level, an upgrade also costs war scrolls, one more for each level. 0 for none.
    public int ScrollsAbove { get; init; }

    /// The non-numeric effects of a level, separated by ";". Clients display those that the previous level lacks.
    public Func<int, string>? Words { get; init; }
    /// The rewards for reaching a level.
    public Func<int, Gift[]>? Rewards { get; init; }

    public bool MayStandIn(CityRing ring) => ring == Ring || AlsoMiddle && ring == CityRing.Middle;

    public int MostAt(int palaceLevel)
    {
        if (palaceLevel < UnlockedAt) return 0;
        return Amount.First + (Amount.Most - Amount.First) * (palaceLevel - UnlockedAt) / Math.Max(1, BuildingTable.HIGHEST_LEVEL - UnlockedAt);
    }
}
