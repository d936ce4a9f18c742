/*
 * Supplies both samples with lists, costs, rewards and coordinates, drawing the amounts and
 * positions from one shared random sequence.
 */
extern alias ours;
using ours::Tarvenor.Proto.Response;
using ours::Tarvenor.Proto.Shared;

namespace Tarvenor.Wire.Benchmarks;

/// <summary>Shared parts of both samples. The random numbers are the same in each run.</summary>
static class Pieces
{
    /// <summary>
    /// Each draw depends on the draws before it, so reordering the calls changes the sample data.
    /// </summary>
    static readonly Random s_dice = new(1);

    public static readonly string[] Monsters =
    [
        "MONSTER_ASSASSIN_CROCODILE", "MONSTER_HEALER_PHOENIX", "MONSTER_SIEGE_ELEPHANT",
        "MONSTER_ELEMENTAL_ICE_GENIE", "MONSTER_UNDERWORLD_DARK_DEMON", "MONSTER_ELEMENTAL_FIRE_DRAGON",
    ];

    public static List<T> Make<T>(int count, Func<int, T> make) => [.. Enumerable.Range(0, count).Select(make)];

    public static IEnumerable<T> Declared<T>() where T : struct, Enum => Enum.GetValues<T>().Where(value => Convert.ToInt32(value) != 0);

    /// <summary>
    /// Resource names are consecutive enum values from gold on. Level 0 makes the amounts zero.
    /// </summary>
    public static List<Cost> Costs(int level, int count) =>
        Make(count, n => new Cost { resourceName = ResourceName.ResourceName_GOLD + n, amount = s_dice.Next(100, 5000) * level });

    /// <summary>
    /// Even positions give gold and odd ones an item: three rewards are gold, item, gold.
    /// </summary>
    public static List<Reward> Rewards(int count) => Make(count, n => n % 2 == 0
        ? new Reward { category = "RESOURCE", type = "GOLD", amount = s_dice.Next(1, 100_000) }
        : new Reward { category = "ITEM", type = $"item_speedup_training_{s_dice.Next(1000)}", amount = s_dice.Next(1, 20) });

    public static Coordinates Place() => new() { x = s_dice.Next(400, 520), y = s_dice.Next(300, 380) };
}
