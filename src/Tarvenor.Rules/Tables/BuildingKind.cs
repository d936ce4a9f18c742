namespace Tarvenor.Rules.Tables;

/// <summary>The definition of a building type, from which the data of all its levels is derived.</summary>
public sealed record BuildingKind(Shr.BuildingType Type, CityRing Ring, Growth Cost, Growth Seconds)
{
    /// <summary>The palace level that the building requires.</summary>
    public int UnlockedAt { get; init; } = 1;
    /// <summary>The maximum number per city: at the palace level that unlocks the building, and at the highest palace level.</summary>
    public (int First, int Most) Amount { get; init; } = (1, 1);

    /// <summary>True for buildings of the outer ring that are also allowed in the middle one.</summary>
    public bool AlsoMiddle { get; init; }

    public (Shr.ResourceName Resource, Growth PerHour)[] Produces { get; init; } = [];
    public (Shr.ResourceName Resource, Growth Size)[] Stores { get; init; } = [];
    public (Shr.CapacityType Type, Growth Amount)? Capacity { get; init; }
    public (Shr.SupportedType Type, Growth Amount)? Supports { get; init; }
    /// <summary>The bonus that each level adds: 0.01 for 1 %.</summary>
    public (Shr.ModifierTarget Target, float PerLevel)? Bonus { get; init; }
    public (Shr.ModifierTarget Target, float PerLevel)? AbsoluteBonus { get; init; }
    /// <summary>Above this level, an upgrade also costs war scrolls, one more for each level. 0 for none.</summary>
    public int ScrollsAbove { get; init; }

    /// <summary>The non-numeric effects of a level, separated by ";". Clients display those that the previous level lacks.</summary>
    public Func<int, string>? Words { get; init; }
    /// <summary>The rewards for reaching a level.</summary>
    public Func<int, Gift[]>? Rewards { get; init; }

    public bool MayStandIn(CityRing ring) => ring == Ring || AlsoMiddle && ring == CityRing.Middle;

    public int MostAt(int palaceLevel)
    {
        if (palaceLevel < UnlockedAt) return 0;
        return Amount.First + (Amount.Most - Amount.First) * (palaceLevel - UnlockedAt) / Math.Max(1, BuildingTable.HIGHEST_LEVEL - UnlockedAt);
    }
}
