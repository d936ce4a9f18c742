using static Tarvenor.Proto.Shared.TroopAttribute;
using static Tarvenor.Proto.Shared.TroopType;

namespace Tarvenor.Rules.Tables;

/// <summary>The definitions of all troop roles. {0} is the tier.</summary>
public static class TroopTable
{
    public const int TIERS = 4;

    /// <summary>The growth of values between tiers.</summary>
    public static readonly Growth Power = new(2, 2.4), Cost = new(30, 2.2), Seconds = new(8, 2);

    /// <summary>The load of each tier, as a multiple of the first one's. The highest carries the most for its price, because its battles cost most.</summary>
    public static readonly int[] Loads = [1, 2, 5, 18];

    public static IReadOnlyList<TroopKind> All { get; } =
    [
        new("TROOP_T{0}_DAMAGER", TroopType_MORTAL, TroopAttribute_INFANTRY, Attack: 10, Siege: 4, Defense: 10, Speed: 10, Loot: 10),
        new("TROOP_T{0}_DEFENDER", TroopType_MORTAL, TroopAttribute_CAVALRY, Attack: 12, Siege: 3, Defense: 8, Speed: 16, Loot: 10),
        new("TROOP_T{0}_PLUNDERER", TroopType_MORTAL, TroopAttribute_PLUNDERER, Attack: 4, Siege: 2, Defense: 5, Speed: 12, Loot: 30),
        new("TROOP_T{0}_SIEGE", TroopType_MORTAL, TroopAttribute_SIEGE, Attack: 4, Siege: 16, Defense: 5, Speed: 6, Loot: 10),
        new("TROOP_T{0}_RANGED", TroopType_MORTAL, TroopAttribute_RANGED, Attack: 14, Siege: 3, Defense: 6, Speed: 10, Loot: 10),
        new("UNDEAD_T{0}", TroopType_IMMORTAL, TroopAttribute_UNDEAD, Attack: 8, Siege: 4, Defense: 8, Speed: 8, Loot: 10),
        new("FORTIFICATION_T{0}_DAMAGER", TroopType_FORTIFICATION, TroopAttribute_FORTIFICATION, Attack: 0, Siege: 14, Defense: 10, Speed: 0, Loot: 1),
        new("FORTIFICATION_T{0}_DEFENDER", TroopType_FORTIFICATION, TroopAttribute_TRAP, Attack: 0, Siege: 8, Defense: 16, Speed: 0, Loot: 1),
    ];

    /// <summary>Returns the undead kind for the fallen troops of a tier.</summary>
    public static Shr.TroopId UndeadOf(int tier) => All.Single(kind => kind.Type == TroopType_IMMORTAL).IdOf(tier);
}
