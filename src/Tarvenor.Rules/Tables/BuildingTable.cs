/*
 * Describes the buildings of a city as one list, in which most numbers are growth curves instead
 * of tables per level. The list is built once, when the class is first used; costs, times and
 * amounts are calculated only when a caller asks a curve for a level, and words and rewards when
 * it calls their functions. Callers read the whole list or fetch one entry by its type. The curves
 * shared by several entries must be initialized before the list, because it copies them.
 */
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.CapacityType;
using static Tarvenor.Proto.Shared.DivinePowerGroup;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;
using static Tarvenor.Proto.Shared.SupportedType;

namespace Tarvenor.Rules.Tables;

/// <summary>The definitions of all building types. In the inner ring, each type has a fixed slot with the number of its enum value.</summary>
public static class BuildingTable
{
    /// <summary>
    /// Also the end point of `BuildingKind.MostAt`, so changing it shifts the palace levels at
    /// which further buildings are allowed. A farm with the amounts (2, 6) gets 2 + 4 * 9 / 19 = 3
    /// at palace level 10 in integer division, and 6 at level 20. The growth curves do not stop at
    /// this level by themselves.
    /// </summary>
    public const int HIGHEST_LEVEL = 20;

    /// <summary>
    /// Factors from one level to the next, applied before rounding. The palace costs 400, 600, 900
    /// and then 1350, which `Growth` rounds to 1400. Because TIME exceeds COST, building times grow
    /// faster than prices.
    /// </summary>
    const double COST = 1.5, TIME = 1.62, STORE = 1.45, FIELD = 1.28, CAPACITY = 1.25;

    /// <summary>
    /// Must stay above `All`, since static initializers run in the order of the text: further down,
    /// the entries would copy curves that are still zero. A field yields 600 per hour at level 1
    /// and 770 at level 2 (768 rounded). A store holds 6000 and then 8700, so it covers more hours
    /// of one field's production as both rise.
    /// </summary>
    static readonly Growth s_field = new(600, FIELD), s_store = new(6000, STORE);

    /// <summary>The details about approaching armies, with the watchtower level that they require.</summary>
    static readonly (int Level, string Word)[] s_sights = [(1, "spy_time"), (4, "spy_size"), (8, "spy_origin"), (12, "spy_troops"), (16, "spy_guardian")];

    /// <summary>
    /// Each type may occur only once, because `Of` returns the first match. An entry that omits
    /// `UnlockedAt` or `Amount` is available from palace level 1, once per city. The functions in
    /// `Words` run only when called, so building this list does not touch `PowerTable`. The forge's
    /// step (level + 4) / 5 is 1 for levels 1 to 5 and 2 for 6 to 10, so its word changes every
    /// five levels, while that of the cage changes at each level.
    /// </summary>
    public static IReadOnlyList<BuildingKind> All { get; } =
    [
        new(BuildingType_PALACE, CityRing.Inner, new(400, COST), new(20, TIME))
        {
            // Level 5 gives 50 ankhs, 5 speedups and a silver chest; level 10 gives 100, 10 and a
            // golden one, because `PalaceChest` tests for multiples of 10 before multiples of 5.
            // The item ids are plain strings that the compiler does not check, and the chest ids
            // must match those built in `ChestTable`.
            Rewards = level => [Gift.Of(ResourceName_ANKHS, 10 * level), Gift.Of("ITEM_SPEEDUP_300", level), Gift.Of(PalaceChest(level))],
        },
        new(BuildingType_TEMPLE_OF_WAR, CityRing.Inner, new(300, COST), new(15, TIME))
        {
            UnlockedAt = 2,
            ScrollsAbove = 10,
            Words = level => Powers(DivinePowerGroup_WARFARE, level),
        },
        new(BuildingType_TEMPLE_OF_PROTECTION, CityRing.Inner, new(300, COST), new(15, TIME))
        {
            UnlockedAt = 4,
            Words = level => Powers(DivinePowerGroup_PROTECTION, level),
        },
        new(BuildingType_TEMPLE_OF_WEALTH, CityRing.Inner, new(300, COST), new(15, TIME))
        {
            UnlockedAt = 3,
            Words = level => Powers(DivinePowerGroup_WEALTH, level),
        },
        new(BuildingType_OBELISK, CityRing.Inner, new(250, COST), new(12, TIME))
        {
            Stores = [(ResourceName_ENERGY, new(120, 1.1))],
            Produces = [(ResourceName_ENERGY, new(10, 1.1))],
        },
        new(BuildingType_SANCTUARY, CityRing.Inner, new(250, COST), new(12, TIME)) { UnlockedAt = 5, Supports = (SupportedType_CEREMONIES, new(3, 1.06)) },
        new(BuildingType_STRONGHOLD, CityRing.Inner, new(250, COST), new(12, TIME))
        {
            UnlockedAt = 3,
            ScrollsAbove = 10,
            Capacity = (CapacityType_BUILD, new(50, CAPACITY)),
            Supports = (SupportedType_FORTIFICATIONS, new(200, 1.3)),
        },
        new(BuildingType_PIT, CityRing.Inner, new(200, COST), new(10, TIME))
        {
            Stores = [(ResourceName_STAMINA, new(60, 1.08))],
            Produces = [(ResourceName_STAMINA, new(12, 1.06))],
        },
        new(BuildingType_WATCH_TOWER, CityRing.Inner, new(200, COST), new(10, TIME)) { Bonus = (ModifierTarget_SPY_DETECTION, 0.02f), Words = Sights },
        new(BuildingType_FORGE, CityRing.Inner, new(300, COST), new(15, TIME))
        {
            UnlockedAt = 8,
            Words = level => InTurn("forge", (level + 4) / 5),
            Rewards = level => [Gift.Of(ResourceName_CRAFTING_TOME, level), Gift.Of("ITEM_CHEST_CRAFTING")],
        },
        new(BuildingType_CAGE, CityRing.Inner, new(250, COST), new(12, TIME))
        {
            UnlockedAt = 6,
            ScrollsAbove = 10,
            Words = level => InTurn("cage", level),
        },

        new(BuildingType_LIBRARY, CityRing.Middle, new(250, COST), new(12, TIME)) { UnlockedAt = 4, Bonus = (ModifierTarget_RESEARCH_SPEED, 0.02f) },
        new(BuildingType_ALLIANCE_HALL, CityRing.Middle, new(250, COST), new(12, TIME))
        {
            UnlockedAt = 5,
            Capacity = (CapacityType_REINFORCEMENTS, new(200, 1.3)),
            Supports = (SupportedType_RALLY_ATTACK_CAPACITY, new(300, 1.3)),
        },
        new(BuildingType_MARKETPLACE, CityRing.Middle, new(200, COST), new(10, TIME))
        {
            UnlockedAt = 5,
            Supports = (SupportedType_TRADE_LOAD, new(1000, 1.4)),
            AbsoluteBonus = (ModifierTarget_TRADE_FEE, 0.014f),
        },
        new(BuildingType_TREASURY, CityRing.Middle, new(150, COST), new(8, TIME)) { UnlockedAt = 2, Stores = [(ResourceName_GOLD, s_store)] },
        new(BuildingType_STOREHOUSE, CityRing.Middle, new(150, COST), new(8, TIME)) { Stores = [(ResourceName_BRICK, s_store), (ResourceName_FOOD, s_store)] },
        new(BuildingType_EMBASSY, CityRing.Middle, new(200, COST), new(10, TIME)) { UnlockedAt = 3, Supports = (SupportedType_HELPS, new(3, 1.1)) },

        new(BuildingType_FARM, CityRing.Outer, new(100, COST), new(5, TIME)) { Amount = (2, 6), Produces = [(ResourceName_FOOD, s_field)] },
        new(BuildingType_BRICK_MAKER, CityRing.Outer, new(100, COST), new(5, TIME)) { Amount = (2, 5), Produces = [(ResourceName_BRICK, s_field)] },
        new(BuildingType_RESIDENCE, CityRing.Outer, new(100, COST), new(5, TIME)) { Amount = (2, 5), Produces = [(ResourceName_GOLD, s_field)] },
        new(BuildingType_BARRACKS, CityRing.Outer, new(150, COST), new(8, TIME))
        {
            AlsoMiddle = true,
            Amount = (1, 4),
            Capacity = (CapacityType_TRAIN, new(50, CAPACITY)),
        },
        new(BuildingType_HOSPITAL, CityRing.Outer, new(150, COST), new(8, TIME))
        {
            AlsoMiddle = true,
            Amount = (1, 4),
            Capacity = (CapacityType_HEAL, new(50, CAPACITY)),
        },
    ];

    /// <summary>Each of these chests requires a key.</summary>
    static string PalaceChest(int level) => level % 10 == 0 ? "ITEM_CHEST_GOLDEN" : level % 5 == 0 ? "ITEM_CHEST_SILVER" : "ITEM_CHEST_BRONZE";

    /// <summary>
    /// The result is cumulative: level 8 gives "spy_time;spy_size;spy_origin". Levels 9 to 11
    /// return the same text, so there is nothing new to display for them until level 12 adds
    /// "spy_troops".
    /// </summary>
    static string Sights(int level) => string.Join(';', s_sights.Where(s => s.Level <= level).Select(s => s.Word));

    /// <summary>Some levels of a temple unlock no powers.</summary>
    static string Powers(Shr.DivinePowerGroup tree, int level) =>
        InTurn("temple", PowerTable.Trees[tree].Select(power => power.UnlockedAt).Where(unlocked => unlocked <= level).Distinct().Count());

    /// <summary>Alternates between two words, so that each step has one that the previous step lacks.</summary>
    static string InTurn(string word, int step) => step % 2 == 1 ? word : $"{word}_more";

    /// <summary>
    /// Searches the list from the start at each call, and throws an InvalidOperationException for a
    /// type without an entry. A new building type therefore needs its definition here before
    /// anything looks it up.
    /// </summary>
    public static BuildingKind Of(Shr.BuildingType type) => All.First(k => k.Type == type);
}
