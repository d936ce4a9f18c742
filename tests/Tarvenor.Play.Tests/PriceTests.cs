/*
 * Compares the price that the client displays for each building type and each level from 2 up with
 * what the server takes for the same construction. The theory adds one cost and one speed modifier
 * to the world, restarts the game, and builds two lists of `Price` records that must be equal.
 * `Shown` asks the client's data providers, while `Charge` gives real orders to `BuildingSite` and
 * puts the player's resources back afterwards. Both sides pass their costs through `Text`, so that
 * comparing records is enough.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that displayed prices equal the amounts that the server charges.</summary>
public sealed class PriceTests : IDisposable
{
    const int PLACE = 25;
    const double PLENTY = 1e12;

    /// <summary>
    /// Only these resources are asked for on the client's side. A charge by the server in any other
    /// resource would make the two texts differ.
    /// </summary>
    static readonly UiResourceType[] s_paidWith =
        [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.WarScroll, UiResourceType.CraftingTome];

    readonly PlayRig _play = new();
    readonly Construction _construction = new();

    public void Dispose() => _play.Dispose();

    /// <param name="Cost">The costs in resources, in the format of the definitions.</param>
    /// <param name="Ankhs">The price to finish immediately with the player's current resources.</param>
    readonly record struct Price(Shr.BuildingType Type, int Level, string Cost, long Seconds, long Ankhs);

    [Theory]
    [InlineData(0, 0)]
    [InlineData(-0.1f, 0.25f)]
    [InlineData(-0.333f, 0.15f)]
    [InlineData(0.07f, 1.4f)]
    public void Every_level_costs_what_is_shown(float cost, float speed)
    {
        _play.PlayUntilCity();
        _play.Change(world =>
        {
            long player = world.Table<BuildingRow>().All.First().Owner;
            world.Table<ModifierRow>().Add(player, "cost", new()
            {
                Id = world.NextId(),
                Source = Shr.ModifierSource.ModifierSource_ITEM_BOOST,
                Target = Shr.ModifierTarget.ModifierTarget_CONSTRUCTION_COST,
                Factor = cost,
                ExpiresAt = world.Now + 100_000,
            });
            world.Table<ModifierRow>().Add(player, "speed", new()
            {
                Id = world.NextId(),
                Source = Shr.ModifierSource.ModifierSource_ITEM_BOOST,
                Target = Shr.ModifierTarget.ModifierTarget_CONSTRUCTION_SPEED,
                Factor = speed,
                ExpiresAt = world.Now + 100_000,
            });
        });
        _play.RestartGame();
        _play.PlayUntilCity();
        (Shr.BuildingType Type, int Level)[] all =
        [
            .. BuildingTable.All.SelectMany(kind => Enumerable.Range(2, BuildingTable.HIGHEST_LEVEL - 1).Select(level => (kind.Type, level))),
        ];
        // `Range` takes a count, so HIGHEST_LEVEL - 1 numbers starting at 2 end exactly at
        // HIGHEST_LEVEL.
        var shown = all.Select(one => Shown(one.Type, one.Level)).ToArray();
        // `ToArray` makes the charges run inside `Ask`. A lazy query would only run in the
        // assertion, outside of the access to the world.
        var charged = _play.Ask(world => all.Select(one => Charge(world, one.Type, one.Level)).ToArray());
        Assert.Equal(shown, charged);
    }

    Price Shown(Shr.BuildingType wireType, int level)
    {
        var type = UiEnumHelper.Convert(wireType);
        // Fills the shared `_construction`, so its costs must be read before the next call
        // overwrites them.
        UiView.Data.BuildingDataProvider.GetCreationCost(type, level, _construction);
        long seconds = UiView.Data.BuildingDataProvider.GetConstructionDurationInSecs(type, level);
        var costs = s_paidWith.ToDictionary(resource => resource, _construction.GetModifiedCost);
        return new(wireType, level, Text(costs.Where(c => c.Value > 0).Select(c => (UiEnumHelper.Convert(c.Key), c.Value))),
            seconds, UiView.Data.AnkhPriceProvider.GetAnkhPrice(costs, seconds));
    }

    Price Charge(World world, Shr.BuildingType type, int level)
    {
        var site = _play.Server.Get<BuildingSite>();
        var resources = world.Table<ResourceRow>();
        var next = _play.Server.Get<StaticDataBook>().Building(type, level)!;
        var building = world.Table<BuildingRow>().Edit(world.Table<BuildingRow>().All.First(b => b.Slot == PLACE));
        // The amounts are copied before the first order, because they are needed twice: for the
        // second order and for the final restoration.
        var owned = resources.All.Select(row => (Row: row, row.Amount)).ToArray();

        (building.Type, building.Level) = (type, level - 1);
        // With plenty of everything, the first order is paid in resources alone, which gives the
        // cost and the duration.
        foreach (var (row, _) in owned) resources.Edit(row).Amount = PLENTY;
        site.Raise(building.Owner, next, new(), () => building, new());
        var (paid, seconds) = (Text(building.Paid.Select(c => (c.Key, c.Value))), building.DoneAt - building.StartedAt);
        // `Paid` and the times are read before this, and the building must be free again for the
        // second order.
        site.Cancel(building.Owner, building);

        // The second order starts from the player's real amounts, so whatever is missing has to be
        // paid in ankhs.
        foreach (var (row, amount) in owned) row.Amount = row.Key == nameof(Shr.ResourceName.ResourceName_ANKHS) ? PLENTY : amount;
        site.Raise(building.Owner, next, new() { providedAnkhsCost = int.MaxValue }, () => building, new());
        long reward = next.reward.Where(r => r.type == "ANKHS").Sum(r => r.amount);
        // A reward in ankhs hides part of the price in the balance, so it is added back. With a
        // price of 120 and a reward of 5, the balance falls by 115, and 115 + 5 gives 120.
        double ankhs = PLENTY + reward - owned.First(o => o.Row.Key == nameof(Shr.ResourceName.ResourceName_ANKHS)).Row.Amount;
        foreach (var (row, amount) in owned) row.Amount = amount;
        return new(type, level, paid, seconds, (long)ankhs);
    }

    /// <summary>
    /// Sorting by resource makes the text independent of the order in which the costs are listed,
    /// as in "300 ResourceName_GOLD".
    /// </summary>
    static string Text(IEnumerable<(Shr.ResourceName Resource, int Amount)> costs) =>
        string.Join(", ", costs.OrderBy(c => c.Resource).Select(c => $"{c.Amount} {c.Resource}"));
}
