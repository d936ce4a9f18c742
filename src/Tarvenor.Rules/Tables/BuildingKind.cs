namespace Tarvenor.Rules.Tables;

/// One type of building: what it costs and what it brings. All its levels follow from this.
public sealed record BuildingKind(Shr.BuildingType Type, CityRing Ring, Growth Cost, Growth Seconds)
{
    /// The palace level from which it may be built or used.
    public int UnlockedAt { get; init; } = 1;
    /// How many may stand in a city: at the palace level that unlocks it, and at the highest one.
    public (int First, int Most) Amount { get; init; } = (1, 1);

    /// Of the outer ring, but may stand in the middle one, too.
    public bool AlsoMiddle { get; init; }

    public (Shr.ResourceName Resource, Growth PerHour)[] Produces { get; init; } = [];
    public (Shr.ResourceName Resource, Growth Size)[] Stores { get; init; } = [];
    public (Shr.CapacityType Type, Growth Amount)? Capacity { get; init; }
    public (Shr.SupportedType Type, Growth Amount)? Supports { get; init; }
    /// A share that is added with each level, 0.01 for 1 %.
    public (Shr.ModifierTarget Target, float PerLevel)? Bonus { get; init; }
    public (Shr.ModifierTarget Target, float PerLevel)? AbsoluteBonus { get; init; }
    /// Above this level it costs war scrolls, too: one more with each level. 0 for never.
    public int ScrollsAbove { get; init; }

    /// What a level brings that is no number: words with ";" between them. Clients show the ones that the level before lacks.
    public Func<int, string>? Words { get; init; }
    /// What its owner gets for reaching a level.
    public Func<int, Gift[]>? Rewards { get; init; }

    public bool MayStandIn(CityRing ring) => ring == Ring || AlsoMiddle && ring == CityRing.Middle;

    public int MostAt(int palaceLevel)
    {
        if (palaceLevel < UnlockedAt) return 0;
        return Amount.First + (Amount.Most - Amount.First) * (palaceLevel - UnlockedAt) / Math.Max(1, BuildingTable.HIGHEST_LEVEL - UnlockedAt);
    }
}
