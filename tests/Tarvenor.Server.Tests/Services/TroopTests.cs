/*
 * Tests training, healing, dismissing and feeding of troops, mostly as arithmetic on the starting
 * stock. Orders go through requests, while wounds and large armies are written straight into the
 * troop table. Time passes only when a test moves the clock, so end times can be compared exactly
 * with START. Many numbers follow from the prices and durations given in the summaries, and change
 * with them.
 */
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Server.Tests.Services;

/// <summary>A new player has 30 troops, barracks for 50, and 5,000 of each resource.
/// A first-tier troop costs 30 food and 30 gold and takes 8 seconds.</summary>
public sealed class TroopTests : CityTest
{
    const Shr.TroopId SPEARS = TroopId_TROOP_T1_DAMAGER, ARCHERS = TroopId_TROOP_T1_RANGED, TOWERS = TroopId_FORTIFICATION_T1_DAMAGER;

    /// <summary>
    /// The id under which the tests write troop rows; it is known only after the player has
    /// entered.
    /// </summary>
    long _player;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        _player = (await State()).playerInfo!.id;
    }

    [Fact]
    public async Task A_training_is_paid_survives_a_restart_and_ends_in_one_record()
    {
        var answer = await Train(ARCHERS, 20);
        // 20 troops of 8 seconds take 160 seconds, and 20 times 30 leaves 4400 of 5000. Archers in
        // training are not yet part of the amount.
        Assert.Equal((0, 20, 160), (answer.amount, answer.produce!.value, answer.produce.doneAt - START));
        var state = await State();
        Assert.Equal((4400, 4400, 20), (Amount(state, "FOOD"), Amount(state, "GOLD"), Amount(state, "CURRENT_TRAIN")));

        // The server restarts with the training still running, and the player must enter again to
        // hear the push when it ends.
        await Restart();
        await Player.Enter();
        Clock.Advance(160);
        var pushed = (await Player.HearPush()).Select(p => p.Message).ToList();
        var archers = pushed.OfType<Resp.Troop>().Single();
        Assert.Equal((20, null), (archers.amount, archers.produce));
        Assert.Equal(0, Amount(await State(), "CURRENT_TRAIN"));
        // Each of the 20 archers adds 2 power.
        Assert.Equal(state.playerInfo!.power + 40, pushed.OfType<Shr.PlayerPower>().Single().power);
        Assert.Equal(Resp.MissionState.CLAIMABLE, pushed.OfType<Resp.Mission>().Single(m => m.id == "MISSION_TRAIN_TROOP_T1_RANGED_1").state);
    }

    [Fact]
    public async Task Cancelling_refunds_half_and_delivers_nothing()
    {
        await Train(SPEARS, 20);
        await Player.Ask<Resp.Troop>("troops/cancel_train", new Req.Troop { troopId = SPEARS });
        var state = await State();
        // 600 gold was paid and 300 comes back: 4400 + 300 = 4700.
        Assert.Equal((4700, 0), (Amount(state, "GOLD"), Amount(state, "CURRENT_TRAIN")));
        // Runs well past the 160 seconds that the training would have taken; the 30 are the troops
        // of a new player.
        Clock.Advance(1000);
        Assert.Equal(30, (await Troop(SPEARS)).amount);
    }

    [Fact]
    public async Task Ankhs_deliver_troops_at_once_beside_a_running_training()
    {
        await Train(SPEARS, 50);
        await Refused(NO_FREE_QUEUE, "troops/produce", new Req.Troop { troopId = ARCHERS, amount = 1 });
        // The sum that the client offers acts as a limit: 1 is refused for five troops, while 100
        // is accepted below.
        await Refused(PRICE_CHANGED, "troops/produce", new Req.Troop { troopId = SPEARS, amount = 5, providedAnkhsCost = 1 });
        var answer = await Train(SPEARS, 5, ankhs: 100);
        // The five join the 30 at once, and the 50 in training are left as they were.
        Assert.Equal((35, 50), (answer.amount, answer.produce!.value));
        Assert.Equal(498, Amount(await State(), "ANKHS"));
    }

    /// <summary>
    /// Limits are tested just past their edge: 51 for barracks of 50, 31 to dismiss out of 30. The
    /// cancel orders fail because nothing is running.
    /// </summary>
    [Theory]
    [InlineData("produce", SPEARS, 0, 0, LIMIT_REACHED)]
    [InlineData("produce", SPEARS, -5, 0, LIMIT_REACHED)]
    [InlineData("produce", SPEARS, 51, 0, LIMIT_REACHED)]
    [InlineData("produce", SPEARS, int.MaxValue, 0, LIMIT_REACHED)]
    [InlineData("produce", SPEARS, 143_165_577, 500, LIMIT_REACHED)]          // multiplied by 30, this overflows to 14 in 32 bits
    [InlineData("produce", SPEARS, int.MinValue, 500, LIMIT_REACHED)]
    [InlineData("produce", SPEARS, 1, -5, PRICE_CHANGED)]
    [InlineData("produce", TroopId_TROOP_T2_DAMAGER, 1, 0, REQUIREMENT_MISSING)]
    [InlineData("produce", TroopId_TROOP_T4_SIEGE, 1, 500, REQUIREMENT_MISSING)]
    [InlineData("produce", TroopId_UNDEAD_T4, 1, 0, NOT_ALLOWED)]
    [InlineData("produce", TOWERS, 1, 0, REQUIREMENT_MISSING)]
    [InlineData("produce", TroopId_INVALID, 1, 0, UNKNOWN_ID)]
    [InlineData("cancel_train", SPEARS, 0, 0, WRONG_STATE)]
    [InlineData("cancel_heal", SPEARS, 0, 0, WRONG_STATE)]
    [InlineData("destroy", SPEARS, 31, 0, LIMIT_REACHED)]
    [InlineData("destroy", SPEARS, -1, 0, LIMIT_REACHED)]
    [InlineData("destroy", ARCHERS, 1, 0, LIMIT_REACHED)]
    public Task Bad_orders_are_refused_and_change_nothing(string method, Shr.TroopId id, int amount, long ankhs, int code) =>
        Refused(code, $"troops/{method}", new Req.Troop { troopId = id, amount = amount, providedAnkhsCost = ankhs });

    [Fact]
    public async Task Fortifications_have_their_own_queue_and_are_limited_by_the_stronghold()
    {
        await SetLevel(BuildingType_PALACE, 3);
        await SetLevel(BuildingType_BARRACKS, 10);
        await Change(w => w.Table<TroopRow>().Add(_player, TOWERS.ToString(), new() { Id = TOWERS, Ready = 180 }));
        // 167 times 30 is 5010, just above the stock of 5000; the higher barracks level keeps the
        // size of the order from being refused first.
        await Refused(TOO_POOR, "troops/produce", new Req.Troop { troopId = SPEARS, amount = 167 });
        await Train(SPEARS, 10);
        // Troops in training count toward the limit: 180 + 21 and 180 + 15 + 6 both make 201 and
        // are refused, while 195 is allowed.
        await Refused(LIMIT_REACHED, "troops/produce", new Req.Troop { troopId = TOWERS, amount = 21 });
        await Train(TOWERS, 15);
        await Refused(LIMIT_REACHED, "troops/produce", new Req.Troop { troopId = TOWERS, amount = 6, providedAnkhsCost = 100 });
        var state = await State();
        // 15 fortifications cost 450 brick. CURRENT_TRAIN shows only the 10 spears, so the other
        // queue is not counted in it.
        Assert.Equal((4550, 10), (Amount(state, "BRICK"), Amount(state, "CURRENT_TRAIN")));
    }

    [Fact]
    public async Task Troops_eat_until_they_are_dismissed()
    {
        await Change(w => w.Table<TroopRow>().Edit(_player, SPEARS.ToString())!.Ready = 10_000);
        Clock.Advance(3600);
        // Income is 600 an hour and 10,000 troops eat 1000, or 0.1 each. After 9000 are dismissed,
        // the rest eat 100.
        Assert.Equal(5000 + 600 - 1000, Amount(await State(), "FOOD"));
        await Player.Ask<Resp.Troop>("troops/destroy", new Req.Troop { troopId = SPEARS, amount = 9000 });
        Clock.Advance(3600);
        Assert.Equal(4600 + 600 - 100, Amount(await State(), "FOOD"));
    }

    /// <summary>Healing a first-tier troop costs 10 food and takes 2 seconds.</summary>
    [Fact]
    public async Task All_kinds_in_a_healing_end_together_and_a_cancelled_one_returns_to_bed()
    {
        await Wound((SPEARS, 40), (ARCHERS, 10));
        await Player.Ask<Resp.HealingTroops>("troops/heal", Heal((SPEARS, 30), (ARCHERS, 10)));
        await Refused(NO_FREE_QUEUE, "troops/heal", Heal((SPEARS, 1)));
        await Player.Ask("troops/cancel_heal");
        // Healing 40 troops cost 400 food and half came back: 5000 - 400 + 200 = 4800. All 40
        // spears are in hospital again, the 10 never sent to healing among them.
        Assert.Equal((40, 4800), ((await Troop(SPEARS)).inHospitalAmount, Amount(await State(), "FOOD")));

        var answer = await Player.Ask<Resp.HealingTroops>("troops/heal", Heal((SPEARS, 30), (ARCHERS, 10)));
        // The time is that of the whole order, 40 troops times 2 seconds, and is the same for both
        // kinds.
        Assert.All(answer.troops, troop => Assert.Equal(START + 80, troop.heal!.doneAt));
        Clock.Advance(80);
        var spears = await Troop(SPEARS);
        Assert.Equal((30, 10, 0, 10), (spears.amount, spears.inHospitalAmount, spears.healingAmount, (await Troop(ARCHERS)).amount));
    }

    [Fact]
    public async Task Bad_healings_are_refused_and_change_nothing()
    {
        await Wound((SPEARS, 600));
        await Refused(LIMIT_REACHED, "troops/heal", Heal());
        await Refused(LIMIT_REACHED, "troops/heal", Heal((SPEARS, 601)));
        await Refused(LIMIT_REACHED, "troops/heal", Heal((SPEARS, -1)));
        // Either entry alone would fit the 600 wounded, so amounts of the same kind must be added
        // up before the check.
        await Refused(LIMIT_REACHED, "troops/heal", Heal((SPEARS, 400), (SPEARS, 400)));
        await Refused(LIMIT_REACHED, "troops/heal", Heal((SPEARS, 1), (ARCHERS, 1)));
        await Refused(UNKNOWN_ID, "troops/heal", Heal((TroopId_INVALID, 1)));
        // Enough are wounded, but 501 times 10 food is 5010, more than the stock of 5000.
        await Refused(TOO_POOR, "troops/heal", Heal((SPEARS, 501)));
    }

    [Theory]
    [InlineData(Req.ItemTargetType.ItemTargetType_TROOP_TRAIN, "TROOP_T1_RANGED")]
    [InlineData(Req.ItemTargetType.ItemTargetType_TROOP_HEAL, "")]
    public async Task Speed_ups_shorten_and_finish_the_work_but_never_for_free(Req.ItemTargetType type, string target)
    {
        bool isTraining = type == Req.ItemTargetType.ItemTargetType_TROOP_TRAIN;
        await Wound((ARCHERS, 40));
        // Both kinds of work last 80 seconds, 10 times 8 or 40 times 2, so the same checks serve
        // both.
        if (isTraining) await Train(ARCHERS, 10);
        else await Player.Ask("troops/heal", Heal((ARCHERS, 40)));

        await Refused(NOT_ALLOWED, "items/consume", Consume("ITEM_SPEEDUP_FREE", type, target));
        var minute = Consume("ITEM_SPEEDUP_60", type, target);
        await Player.Ask("items/consume", minute);
        var archers = await Troop(ARCHERS);
        // One minute off the 80 seconds leaves 20.
        Assert.Equal(START + 20, (archers.produce ?? archers.heal)!.doneAt);
        // The second minute is longer than the rest and finishes the work at once, so a third
        // finds nothing to shorten.
        await Player.Ask("items/consume", minute);
        await Refused(UNKNOWN_ID, "items/consume", minute);
        // Passes the end time first planned, to show that the troops are not delivered twice.
        Clock.Advance(100);
        Assert.Equal(isTraining ? 10 : 40, (await Troop(ARCHERS)).amount);
    }

    Task<Resp.Troop> Train(Shr.TroopId id, int amount, long ankhs = 0) =>
        Player.Ask<Resp.Troop>("troops/produce", new Req.Troop { troopId = id, amount = amount, providedAnkhsCost = ankhs });

    static Req.Heal Heal(params (Shr.TroopId Id, int Amount)[] troops) =>
        new() { troops = [.. troops.Select(t => new Req.TroopData { troopId = t.Id, amount = t.Amount })] };

    async Task<Resp.Troop> Troop(Shr.TroopId id) => (await State()).cityTroops.Single(t => t.troopId == id);

    /// <summary>
    /// The new row takes the place of an existing one, so ready troops of that kind are gone: after
    /// wounding 40 spears and healing 30, the amount is 30 and not 60.
    /// </summary>
    Task Wound(params (Shr.TroopId Id, int Amount)[] troops) => Change(w =>
    {
        foreach (var (id, amount) in troops) w.Table<TroopRow>().Add(_player, id.ToString(), new() { Id = id, Wounded = amount });
    });
}
