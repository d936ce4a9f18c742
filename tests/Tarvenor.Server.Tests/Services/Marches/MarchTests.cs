/*
 * Covers the rules of marches in general: refused orders, the number of armies, recall, speed-ups,
 * failed arrivals, restarts, pushes and guardians. A hunt serves as the usual example: it leaves
 * the city, fights on arrival, turns back and ends when the army is home, at 2 seconds per tile
 * each way. The tests move the clock to these moments and compare state, pushes or error codes
 * with the expected ones.
 */
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Tests.Services.Marches;

/// <summary>A new player can have two marches with 100 troops each, and has 30 troops and 50 stamina.</summary>
public sealed class MarchTests : MarchTest
{
    [Fact]
    public async Task Impossible_orders_are_refused_and_change_nothing()
    {
        long beast = await PlaceBeast(), strong = await PlaceBeast(11, level: 2), dead = await PlaceBeast(12), ground = await PlaceGround(13);
        // 260 tiles are too far for a march. The side depends on where the city lies, to keep the
        // tile on the map.
        long far = await PlaceBeast(Home.X < 300 ? 260 : -260);
        await Change(world => world.Table<MapThingRow>().All.Single(thing => thing.Id == dead).Health = 0);
        // Enough riders that 101 of them are refused for the size of the army and not for a lack
        // of troops.
        await Give(RIDERS, 200);
        // The target is a beast, not an alliance building, so the garrison has nowhere to go.
        var garrison = Order(Shr.TargetType.TargetType_ALLIANCE_BUILDING, beast, (SPEARS, 1));
        garrison.marchType = MarchType_GARRISON;
        var led = Hunt(beast);
        led.army!.guardians.Add(new() { id = 7 });

        (int Code, Req.March Order)[] orders =
        [
            (TARGET_GONE, Hunt(far + 1000)),
            (TARGET_GONE, Hunt(dead)),
            (TARGET_GONE, Hunt(ground)),
            (TARGET_GONE, Gather(beast)),
            (TOO_FAR, Hunt(far)),
            (REQUIREMENT_MISSING, Hunt(strong)),
            (TARGET_GONE, garrison),
            (UNKNOWN_ID, led),
            (UNKNOWN_ID, Order(Shr.TargetType.TargetType_INVALID, beast, (SPEARS, 1))),
            (UNKNOWN_ID, Order(Shr.TargetType.TargetType_MONSTER, beast, (Shr.TroopId.TroopId_INVALID, 1))),
            (NOT_ALLOWED, Order(Shr.TargetType.TargetType_MONSTER, beast, (Shr.TroopId.TroopId_FORTIFICATION_T1_DAMAGER, 1))),
            (LIMIT_REACHED, Hunt(beast, 31)),
            (LIMIT_REACHED, Hunt(beast, 0)),
            (LIMIT_REACHED, Hunt(beast, -5)),
            (LIMIT_REACHED, new() { targetType = Shr.TargetType.TargetType_MONSTER, targetObjectId = beast }),
            (LIMIT_REACHED, Order(Shr.TargetType.TargetType_MONSTER, beast, (SPEARS, 20), (SPEARS, 20))),
            (ARMY_TOO_LARGE, Order(Shr.TargetType.TargetType_MONSTER, beast, (RIDERS, 101))),
        ];
        // Refused compares the exact code, so an order must not fail for another reason first. The
        // two entries of 20 spears, for example, are each below the 30 at home, but make 40
        // together.
        foreach (var (code, order) in orders) await Refused(code, "march/send", order);
        await Refused(LIMIT_REACHED, "march/trade", new Req.Trade());
        // One less than the 5 that a hunt costs.
        await SetAmount("STAMINA", 4);
        await Refused(TOO_POOR, "march/send", Hunt(beast));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task An_army_is_late_but_not_lost_if_its_arrival_fails(bool isHurried)
    {
        await Send(Hunt(await PlaceBeast()));
        await Errand(MarchType_INVALID);            // nobody knows the way back
        // The arrival was due at 20. It fails because of the invalid errand, the march stays
        // outbound, and the failure is recorded once.
        Clock.Advance(600);
        Assert.Equal(MarchType_MONSTERATTACK, (await OnlyMarch()).march!.marchType);
        Assert.Single(Failures);
        Failures.Clear();
        await Errand(MarchType_MONSTERATTACK);
        // With the item, the overdue arrival happens at once, and ten tiles home from 600 end at
        // 620. Without it, the arrival is made up for during the hour that follows.
        if (isHurried)
        {
            string id = $"{(await OnlyMarch()).march!.id}";
            await Player.Ask("items/consume", Consume("ITEM_MARCH_SPEEDUP_50", Req.ItemTargetType.ItemTargetType_MARCH_SPEED, id));
            Assert.Equal(At(620), (await OnlyMarch()).march!.arrivalAt);        // it has fought now, and has the whole way home before it
        }
        Clock.Advance(3600);
        Assert.Empty((await State()).ownMarches);
        Assert.True((await Spears()).amount > 0);

        // Writes to the row through Edit, past the requests. Needs exactly one march in the world.
        Task Errand(Shr.MarchType type) => Change(world =>
        {
            var march = world.Table<MarchRow>().All.Single();
            world.Table<MarchRow>().Edit(march).Errand = type;
        });
    }

    [Fact]
    public async Task Only_so_many_marches_are_out_at_a_time_and_the_city_stays_where_it_is()
    {
        long beast = await PlaceBeast();
        await Send(Hunt(beast, 10));
        await Send(Hunt(beast, 10));
        // 10 spears are still at home, so the number of marches is the reason and not the troops.
        await Refused(NO_MARCH_LEFT, "march/send", Hunt(beast, 10));
        await Refused(TROOPS_AWAY, "teleport/random");
        await Player.Ask("items/consume", Consume("ITEM_EXTRA_MARCH_24"));
        await Send(Hunt(beast, 10));
    }

    [Fact]
    public async Task A_recalled_army_needs_as_long_for_the_way_back_as_it_has_gone()
    {
        var march = await Send(Hunt(await PlaceBeast(20)));
        Clock.Advance(10);
        var back = (await Recall(march)).march!;
        // In 10 seconds the army has gone 5 tiles. It turns there and needs another 10 seconds,
        // until 20.
        Assert.Equal((MarchType_RETURNING_MONSTERATTACK, At(20)), (back.marchType, back.arrivalAt));
        Assert.Equal((Home with { X = Home.X + 5 }, Home), (Tile.Of(back.origin), Tile.Of(back.target)));
        await Refused(WRONG_STATE, "march/recall", new Req.MarchRecallRequest { id = back.id });
        await Refused(UNKNOWN_ID, "march/recall", new Req.MarchRecallRequest { id = back.id + 1 });
        Clock.Advance(10);
        Assert.Equal((30, 0), ((await Spears()).amount, (await State()).ownMarches.Count));
    }

    /// <summary>The march takes 40 seconds for 20 tiles. An item of 50 % halves the remaining time, and two of them quarter it.</summary>
    [Fact]
    public async Task Items_speed_up_a_march_on_both_ways()
    {
        var march = await Send(Hunt(await PlaceBeast(20)));
        string id = $"{march.march!.id}";
        await Refused(UNKNOWN_ID, "items/consume", Consume("ITEM_MARCH_SPEEDUP_50", Req.ItemTargetType.ItemTargetType_MARCH_SPEED, "1"));
        // The march exists, but the item doesn't fit this kind of target.
        await Refused(UNKNOWN_ID, "items/consume", Consume("ITEM_MARCH_SPEEDUP_50", Req.ItemTargetType.ItemTargetType_TROOP_HEAL, id));
        await Player.Ask("items/consume", Consume("ITEM_MARCH_SPEEDUP_50", Req.ItemTargetType.ItemTargetType_MARCH_SPEED, id));
        Assert.Equal(At(20), (await OnlyMarch()).march!.arrivalAt);
        Clock.Advance(20);
        // The way home takes the full 40 seconds again, from 20 to 60; the item has only shortened
        // the way there.
        Assert.Equal(At(60), (await OnlyMarch()).march!.arrivalAt);
        await Player.Ask("items/consume", Consume("ITEM_MARCH_SPEEDUP_50", Req.ItemTargetType.ItemTargetType_MARCH_SPEED, id, amount: 2));
        // The two items halve one after the other: 40, 20, 10. From second 20, that ends at 30.
        Assert.Equal(At(30), (await OnlyMarch()).march!.arrivalAt);
        await Server.Developer.Run(Me, "clock/finish_all");
        Assert.Empty((await State()).ownMarches);
    }

    [Fact]
    public async Task Marches_go_on_while_the_server_is_off()
    {
        long beast = await PlaceBeast(), ground = await PlaceGround(11);
        // Sets the spears to 40, enough for the armies of 30 and 10.
        await Give(SPEARS, 40);
        await Send(Hunt(beast, 30));
        await Send(Gather(ground, 10));
        // Both marches would arrive and return within these 24 hours, so the server has to catch
        // up on them.
        await Restart(hoursLater: 24);
        await Player.Enter();
        var state = await State();
        Assert.Empty(state.ownMarches);
        // One of the 40 was wounded in the hunt. The 10 gatherers bring 10 each, which makes the
        // 100 gold below.
        Assert.Equal((39, 1), ((await Spears()).amount, (await Spears()).inHospitalAmount));
        Assert.Equal(1, state.stats.Single(stat => stat.type == "MONSTERS_KILLED").value);
        Assert.Equal(100, state.stats.Single(stat => stat.type == "GOLD_FARMED").value);
    }

    [Fact]
    public async Task The_march_is_pushed_at_each_step_and_shown_to_all_who_look_at_its_way()
    {
        using var neighbour = new PlainPlayer(Server.Url, "neighbour");
        await neighbour.Enter();
        // The view lies halfway along the march, with neither the city nor the beast in it, so
        // only the way between them can make the march appear.
        var middle = Home with { X = Home.X + 10 };
        var view = new Req.MapViewport { minX = middle.X, minY = middle.Y, maxX = middle.X + 2, maxY = middle.Y + 2 };
        Assert.Empty((await neighbour.Ask<Resp.Viewport>("map/get", view)).marches);

        var sent = await Send(Hunt(await PlaceBeast(20)));
        // The neighbour isn't sent the march itself. He is told that his map is out of date, asks
        // again, and gets the march without its troops.
        Assert.IsType<Resp.MapInvalidate>(Assert.Single(await neighbour.HearPush()).Message);
        var seen = Assert.Single((await neighbour.Ask<Resp.Viewport>("map/get", view)).marches);
        Assert.Equal((sent.march!.id, sent.march.arrivalAt, 0), (seen.id, seen.arrivalAt, seen.army!.troops.Count));

        // Takes the pushes of the departure out of the way, so that the next call hears those of
        // the arrival.
        await Player.HearPush();
        Clock.Advance(40);
        Assert.Equal(MarchType_RETURNING_MONSTERATTACK, Pushed(await Player.HearPush()).Message.march!.marchType);
        Clock.Advance(40);
        // The army is home after 80 seconds, and the last push carries the same march marked as
        // deleted.
        var (message, isDelete) = Pushed(await Player.HearPush());
        Assert.Equal((sent.march.id, true), (message.march!.id, isDelete));

        // Ignores pushes of other kinds and fails unless exactly one is about a march.
        static (Resp.ExtendedMarch Message, bool IsDelete) Pushed(IReadOnlyList<PlainPlayer.Push> pushes) =>
            pushes.Where(push => push.Message is Resp.ExtendedMarch).Select(push => ((Resp.ExtendedMarch)push.Message, push.IsDelete)).Single();
    }

    [Fact]
    public async Task The_guardian_who_leads_an_army_learns_and_guards_the_city_again_afterwards()
    {
        await Server.Developer.Run(Me, "guardians/give", ("guardianId", CROCODILE), ("level", 1), ("evolution", 0));
        long guardian = (await State()).guardian.Single().id;
        await Player.Ask("guardians/update_city_guardian", new Req.GuardianId { id = guardian });
        long beast = await PlaceBeast();
        var order = Hunt(beast, 10);
        order.army!.guardians.Add(new() { id = guardian });
        var sent = await Send(order);
        Assert.Equal(guardian, sent.army!.guardians.Single().id);
        var state = await State();
        Assert.Equal(sent.march!.id, state.guardian.Single().marchId);
        Assert.DoesNotContain(state.modifiers, modifier => modifier.source == Shr.ModifierSource.ModifierSource_CITY_GUARDIAN);
        // 20 spears and one march are left, so it is the busy guardian who stops this order.
        await Refused(WRONG_STATE, "march/send", order);

        // Ten tiles there and back take 40 seconds. A marchId of 0 then means that he leads no
        // army.
        Clock.Advance(40);
        state = await State();
        Assert.Equal((0, true), (state.guardian.Single().marchId, state.guardian.Single().xp > 0));
        Assert.Contains(state.modifiers, modifier => modifier.source == Shr.ModifierSource.ModifierSource_CITY_GUARDIAN);
    }
}
