/*
 * Compares the prices that the client quotes for training and healing with what the server takes
 * from the stocks. Prepare sets bonuses, building levels, wounded troops and stocks on the server
 * and reloads the client, so that both sides calculate from the same state. The Shown overloads
 * then build a Price from the client's providers, and the Charge overloads place the same orders
 * and measure the drop in the resource rows. Both lists hold the orders in the same sequence,
 * because they are compared position by position.
 */
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Hospitals;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Play.Tests;

/// <summary>Tests that the prices in barracks and hospital equal those of the server, for every kind of troop and with unusual bonuses.</summary>
public sealed class TroopPriceTests : IDisposable
{
    /// <summary>
    /// A double holds whole numbers of this size exactly, so PLENTY minus the remaining amount
    /// gives the price without rounding.
    /// </summary>
    const double PLENTY = 1e12;

    /// <summary>
    /// The order counts: Charge reads paid[0], paid[1] and paid[2] as bricks, food and gold, and
    /// appends the ankhs as the last row.
    /// </summary>
    static readonly UiResourceType[] s_paidWith = [UiResourceType.Brick, UiResourceType.Food, UiResourceType.Gold];

    readonly PlayRig _play = new();
    long _player;

    public void Dispose() => _play.Dispose();

    static IUiLogicData Data => UiView.Data;

    /// <param name="Ankhs">The price to finish immediately with the player's current resources.</param>
    readonly record struct Price(string Order, long Brick, long Food, long Gold, long Seconds, long Ankhs);

    [Theory]
    [InlineData(0, 0, 3)]
    [InlineData(-0.07f, 0.03f, 9)]
    [InlineData(-0.333f, 0.15f, 14)]
    [InlineData(0.12f, 1.4f, 20)]
    public void Every_order_costs_and_lasts_what_is_shown(float cost, float speed, int level)
    {
        // Has to come first, because the largest possible order is asked from the client below,
        // after levels and bonuses have been set.
        Prepare(cost, speed, level);
        var troops = _play.Server.Get<StaticDataBook>().Data.troopData;
        // Troops without costs are left out. The others are ordered in five amounts, where the
        // half is rounded down: a maximum of 25 gives 1, 3, 17, 12 and 25.
        var trainings = (from troop in troops
                         where troop.cost.Count > 0
                         let most = Data.TroopRestrictionProvider.GetPossibleTrainingCount(UiEnumHelper.Convert(troop.id), premium: false)
                         from amount in new[] { 1, 3, 17, most / 2, most }
                         select (troop, amount)).ToArray();
        // Neighbouring troops are healed in one order, the second with one more than the first,
        // such as 333 and 334. With an odd number of troops the last order has a single kind.
        var healings = (from pair in troops.Where(t => t.marchSpeed > 0).Chunk(2)
                        from amount in new[] { 1, 7, 333, 4001 }
                        select pair.Select((troop, i) => new Req.TroopData { troopId = troop.id, amount = amount + i }).ToArray()).ToArray();
        // 28 troops with costs in five amounts make 140 orders. A query that selected too little
        // would otherwise compare short lists and pass.
        Assert.Equal(28 * 5, trainings.Length);

        Price[] shown = [.. trainings.Select(t => Shown(UiEnumHelper.Convert(t.troop.id), t.amount)), .. healings.Select(Shown)];
        var charged = _play.Ask<Price[]>(world => [.. trainings.Select(t => Charge(world, t.troop, t.amount)), .. healings.Select(h => Charge(world, h))]);
        Assert.Equal(shown, charged);
    }

    /// <summary>
    /// General and tier bonuses differ so that both have to be combined. With cost -0.333 and speed
    /// 0.15, T2 costs get -0.111, healing costs -0.3663 and T3 speed 0.075.
    /// </summary>
    void Prepare(float cost, float speed, int level)
    {
        (Shr.ModifierTarget Target, float Factor)[] bonuses =
        [
            (ModifierTarget_TROOP_TRAIN_COSTS, cost), (ModifierTarget_TROOP_T2_TRAIN_COSTS, cost / 3), (ModifierTarget_TROOP_T4_TRAIN_COSTS, cost / 2),
            (ModifierTarget_FORTIFICATION_COSTS, cost / 7), (ModifierTarget_HEAL_COSTS, cost * 1.1f), (ModifierTarget_TRAIN_CAPACITY, speed),
            (ModifierTarget_TRAIN_SPEED, speed), (ModifierTarget_TROOP_T1_TRAIN_SPEED, speed / 3), (ModifierTarget_TROOP_T3_TRAIN_SPEED, speed / 2),
            (ModifierTarget_FORTIFICATION_BUILD_TIME, speed / 7), (ModifierTarget_HEAL_TIME, speed * 1.1f),
        ];
        _play.PlayUntilCity();
        _player = _play.PlayerId;
        foreach (int slot in new[] { 1, 7, 34 }) _play.EditBuilding(slot, building => building.Level = level);        // palace, stronghold, barracks
        _play.Change(world =>
        {
            foreach (var (target, factor) in bonuses)
                world.Table<ModifierRow>().Add(_player, $"{target}", new()
                {
                    Id = world.NextId(),
                    Source = Shr.ModifierSource.ModifierSource_ITEM_BOOST,
                    Target = target,
                    Factor = factor,
                    ExpiresAt = world.Now + 86_400,
                });
            // The four healing orders of a pair add up to 4342 of the first kind and 4346 of the
            // second, so 10,000 wounded suffice.
            foreach (var troop in _play.Server.Get<StaticDataBook>().Data.troopData) _play.Server.Get<TroopBook>().Edit(_player, troop.id).Wounded = 10_000;
            // Resources above the storage capacity do not grow, and without troops there is no consumption, so the stocks do not change.
            _play.Server.Get<TroopBook>().Edit(_player, Shr.TroopId.TroopId_TROOP_T1_DAMAGER).Ready = 0;
            foreach (var resource in s_paidWith) _play.Server.Get<ResourceBook>().Add(_player, UiEnumHelper.Convert(resource), 15_000);
        });
        // The changes were made on the server. The client quotes from them only after it has
        // loaded its state again.
        _play.Reload();
    }

    /// <summary>
    /// The prefix makes the name equal to the server's, where the id is printed with it, as in
    /// "train 3 TroopId_TROOP_T1_DAMAGER". The name is part of the compared record.
    /// </summary>
    static Price Shown(UiTroopId type, int amount) => Shown($"train {amount} TroopId_{type}",
        s_paidWith.ToDictionary(resource => resource, resource => Data.TroopDataProvider.GetCost(type, resource, amount)),
        Data.TroopDataProvider.GetTrainingSeconds(type, amount));

    Price Shown(Req.TroopData[] healing)
    {
        var choice = _play.Get<UiHospitalViewModel>();
        // The amounts are set troop by troop, so those of the previous order must be cleared
        // first.
        choice.Reset();
        foreach (var troop in healing) choice.SetCurrentTroopAmount(UiEnumHelper.Convert(troop.troopId), troop.amount);
        // Bricks stay at 0, because the view model quotes only food and gold. A server that took
        // bricks for healing would fail the comparison.
        var costs = s_paidWith.ToDictionary(resource => resource, _ => 0);
        costs[UiResourceType.Food] = choice.GetTotalHealingFoodCost();
        costs[UiResourceType.Gold] = choice.GetTotalHealingGoldCost();
        return Shown(Name(healing), costs, choice.GetTotalHealingTime());
    }

    static Price Shown(string order, Dictionary<UiResourceType, int> costs, long seconds) =>
        new(order, costs[UiResourceType.Brick], costs[UiResourceType.Food], costs[UiResourceType.Gold],
            seconds, Data.AnkhPriceProvider.GetAnkhPrice(costs, seconds));

    static string Name(Req.TroopData[] healing) => $"heal {healing[0].amount} {healing[0].troopId}";

    Price Charge(World world, Resp.TroopData troop, int amount)
    {
        var ground = _play.Server.Get<TrainingGround>();
        var price = Charge(world, $"train {amount} {troop.id}", ankhs => ground.Train(_player, troop, amount, ankhs).Training,
            () => ground.Cancel(_player, troop.id));
        // The instant order has delivered its troops. They are removed again, because troops
        // consume food, and the stocks must stay the same for the next order.
        _play.Server.Get<TroopBook>().Take(_player, troop.id, amount);
        return price;
    }

    Price Charge(World world, Req.TroopData[] healing)
    {
        var hospital = _play.Server.Get<Hospital>();
        return Charge(world, Name(healing), ankhs => hospital.Heal(_player, healing, ankhs)[0].Healing, () => hospital.Cancel(_player, new()));
    }

    /// <summary>Places the order twice, timed and instant, and derives the price from the changes of the stocks.</summary>
    static Price Charge(World world, string name, Func<long, TroopOrder?> place, Action cancel)
    {
        var table = world.Table<ResourceRow>();
        // The rows come in the order of s_paidWith with the ankhs last, hence rows[^1]. Single
        // throws if a resource has no row or several.
        ResourceRow[] rows =
        [
            .. s_paidWith.Append(UiResourceType.Ankh).Select(type => table.Edit(table.All.Single(row => row.Key == $"{UiEnumHelper.Convert(type)}"))),
        ];
        double[] owned = [.. rows.Select(row => row.Amount)];

        foreach (var row in rows) row.Amount = PLENTY;
        var order = place(0)!;
        // Must be read before the cancellation, which may give resources back.
        long[] paid = [.. rows.Select(row => (long)(PLENTY - row.Amount))];
        cancel();

        // The price in ankhs depends on the player's own stocks, so these return before the
        // instant order. The ankhs stay at PLENTY, from which their drop is measured.
        for (int i = 0; i < s_paidWith.Length; i++) rows[i].Amount = owned[i];
        place(int.MaxValue);
        long ankhs = (long)(PLENTY - rows[^1].Amount);
        // Restores the ankhs too, since the next order takes the present amounts for the player's
        // own.
        for (int i = 0; i < rows.Length; i++) rows[i].Amount = owned[i];
        return new(name, paid[0], paid[1], paid[2], order.DoneAt - order.StartedAt, ankhs);
    }
}
