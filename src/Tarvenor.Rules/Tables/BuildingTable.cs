using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.CapacityType;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;
using static Tarvenor.Proto.Shared.SupportedType;

namespace Tarvenor.Rules.Tables;

/// All types of buildings. In the inner ring each has its fixed place: the slot with the number of its type.
public static class BuildingTable
{
    public const int HIGHEST_LEVEL = 20;

    const double COST = 1.5, TIME = 1.62, STORE = 1.45, FIELD = 1.28, CAPACITY = 1.25;

    static readonly Growth s_field = new(600, FIELD), s_store = new(6000, STORE);

    public static IReadOnlyList<BuildingKind> All { get; } =
    [
        new(BuildingType_PALACE, CityRing.Inner, new(400, COST), new(20, TIME)),
        new(BuildingType_TEMPLE_OF_WAR, CityRing.Inner, new(300, COST), new(15, TIME)) { UnlockedAt = 2 },
        new(BuildingType_TEMPLE_OF_PROTECTION, CityRing.Inner, new(300, COST), new(15, TIME)) { UnlockedAt = 4 },
        new(BuildingType_TEMPLE_OF_WEALTH, CityRing.Inner, new(300, COST), new(15, TIME)) { UnlockedAt = 3 },
        new(BuildingType_OBELISK, CityRing.Inner, new(250, COST), new(12, TIME)) { Stores = [(ResourceName_ENERGY, new(120, 1.1))], Produces = [(ResourceName_ENERGY, new(10, 1.1))] },
        new(BuildingType_SANCTUARY, CityRing.Inner, new(250, COST), new(12, TIME)) { UnlockedAt = 5, Supports = (SupportedType_CEREMONIES, new(3, 1.06)) },
        new(BuildingType_STRONGHOLD, CityRing.Inner, new(250, COST), new(12, TIME)) { UnlockedAt = 3, Capacity = (CapacityType_BUILD, new(50, CAPACITY)), Supports = (SupportedType_FORTIFICATIONS, new(200, 1.3)) },
        new(BuildingType_PIT, CityRing.Inner, new(200, COST), new(10, TIME)) { Stores = [(ResourceName_STAMINA, new(60, 1.08))], Produces = [(ResourceName_STAMINA, new(12, 1.06))] },
        new(BuildingType_WATCH_TOWER, CityRing.Inner, new(200, COST), new(10, TIME)) { Bonus = (ModifierTarget_SPY_DETECTION, 0.02f) },
        new(BuildingType_FORGE, CityRing.Inner, new(300, COST), new(15, TIME)) { UnlockedAt = 8 },
        new(BuildingType_CAGE, CityRing.Inner, new(250, COST), new(12, TIME)) { UnlockedAt = 6 },

        new(BuildingType_LIBRARY, CityRing.Middle, new(250, COST), new(12, TIME)) { UnlockedAt = 4, Bonus = (ModifierTarget_RESEARCH_SPEED, 0.02f) },
        new(BuildingType_ALLIANCE_HALL, CityRing.Middle, new(250, COST), new(12, TIME)) { UnlockedAt = 5, Capacity = (CapacityType_REINFORCEMENTS, new(200, 1.3)), Supports = (SupportedType_RALLY_ATTACK_CAPACITY, new(300, 1.3)) },
        new(BuildingType_MARKETPLACE, CityRing.Middle, new(200, COST), new(10, TIME)) { UnlockedAt = 5, Supports = (SupportedType_TRADE_LOAD, new(1000, 1.4)), AbsoluteBonus = (ModifierTarget_TRADE_FEE, 0.03f) },
        new(BuildingType_TREASURY, CityRing.Middle, new(150, COST), new(8, TIME)) { UnlockedAt = 2, Stores = [(ResourceName_GOLD, s_store)] },
        new(BuildingType_STOREHOUSE, CityRing.Middle, new(150, COST), new(8, TIME)) { Stores = [(ResourceName_BRICK, s_store), (ResourceName_FOOD, s_store)] },
        new(BuildingType_EMBASSY, CityRing.Middle, new(200, COST), new(10, TIME)) { UnlockedAt = 3, Supports = (SupportedType_HELPS, new(3, 1.1)) },

        new(BuildingType_FARM, CityRing.Outer, new(100, COST), new(5, TIME)) { Amount = (2, 6), Produces = [(ResourceName_FOOD, s_field)] },
        new(BuildingType_BRICK_MAKER, CityRing.Outer, new(100, COST), new(5, TIME)) { Amount = (2, 5), Produces = [(ResourceName_BRICK, s_field)] },
        new(BuildingType_RESIDENCE, CityRing.Outer, new(100, COST), new(5, TIME)) { Amount = (2, 5), Produces = [(ResourceName_GOLD, s_field)] },
        new(BuildingType_BARRACKS, CityRing.Outer, new(150, COST), new(8, TIME)) { AlsoMiddle = true, Amount = (1, 4), Capacity = (CapacityType_TRAIN, new(50, CAPACITY)) },
        new(BuildingType_HOSPITAL, CityRing.Outer, new(150, COST), new(8, TIME)) { AlsoMiddle = true, Amount = (1, 4), Capacity = (CapacityType_HEAL, new(50, CAPACITY)) },
    ];

    public static BuildingKind Of(Shr.BuildingType type) => All.First(k => k.Type == type);
}
