/*
 * Checks a gathering march from departure to return: when it ends, what is taken from the ground,
 * and which report names the reason. The tests place a ground, usually ten tiles east, which
 * spears reach in 20 seconds, send an army and move the clock to the moment in question. An army
 * turns back because it is full or recalled, or because the ground is empty, expired, occupied or
 * gone. The last test covers shrines, which take the place of dead beasts.
 */
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Tests.Services.Marches;

/// <summary>Each troop carries 10. A farming ground of level 1 contains 1,500, of which an army gathers 1.2 per second.</summary>
public sealed class GatheringTests : MarchTest
{
    [Fact]
    public async Task An_army_gathers_until_it_is_full_and_brings_the_harvest_home()
    {
        long ground = await PlaceGround();
        await Send(Gather(ground));
        Clock.Advance(20);
        var march = await OnlyMarch();
        // 30 spears carry 300, and 300 / 1.2 is 250 seconds, so the army that arrives at 20 is
        // full at 270.
        Assert.Equal((MarchType_OCCUPIER, At(20), At(270)), (march.march!.marchType, march.march.startAt, march.march.arrivalAt));
        Assert.Equal((300, 1.2f, "GOLD"), (march.lootCapacity, march.gatheringSpeed, march.targetLocaKey));
        var info = await Player.Ask<Resp.MapFarmingGround>("map/farmingground_info", new Req.Placeable { id = ground });
        Assert.Equal((Me, march.march.id, At(270), 1500), (info.occupier!.id, info.occupierMarchId, info.occupiedUntil, info.currentAmount));

        Clock.Advance(250);
        Assert.Equal((1200, 300), ((await Thing(ground))!.Amount, Assert.Single((await OnlyMarch()).loot).amount));
        double before = Amount(await State(), "GOLD");
        Clock.Advance(20);
        // A lower bound, so that other gold income during the 20 seconds of the way home does no
        // harm.
        Assert.True(Amount(await State(), "GOLD") >= before + 300);
        Assert.Equal([ReportSummary_FARMING_ENDED_LOOT_CAPACITY_REACHED], await Reports());
    }

    /// <summary>350 seconds at a speed of 1.4 are less than 490 in floating-point numbers.</summary>
    [Fact]
    public void A_full_army_lacks_nothing_because_of_its_speed() =>
        Assert.Equal(490, new MarchRow { Capacity = 490, GatheringSpeed = 1.4f, StartAt = 100 }.Gathered(450));

    [Fact]
    public async Task A_recalled_army_keeps_what_it_has_gathered_so_far()
    {
        long ground = await PlaceGround();
        var march = await Send(Gather(ground));
        Clock.Advance(20 + 100);
        var back = await Recall(march);
        // 100 seconds at 1.2 make 120, which leaves 1500 - 120 = 1380 in the ground. The way home
        // takes 20 seconds from 120.
        Assert.Equal((MarchType_RETURNING_FARM, At(140), 120), (back.march!.marchType, back.march.arrivalAt, Assert.Single(back.loot).amount));
        Assert.Equal(1380, (await Thing(ground))!.Amount);
        Assert.Equal([ReportSummary_FARMING_ENDED_TROOPS_RECALLED], await Reports());
    }

    [Fact]
    public async Task An_emptied_ground_disappears()
    {
        long ground = await PlaceGround();
        await Change(world => world.Table<MapThingRow>().All.Single(thing => thing.Id == ground).Amount = 50);
        await Send(Gather(ground));
        // 50 / 1.2 is 41.67, so the ground is empty after 42 full seconds.
        Clock.Advance(20 + 42);
        Assert.Null(await Thing(ground));
        Assert.Equal(50, Assert.Single((await OnlyMarch()).loot).amount);
        Assert.Equal([ReportSummary_FARMING_ENDED_FARMING_GROUND_DEPLETED], await Reports());
    }

    [Fact]
    public async Task An_army_that_finds_its_ground_taken_or_gone_turns_back()
    {
        long taken = await PlaceGround(), gone = await PlaceGround(11);
        using var neighbour = new PlainPlayer(Server.Url, "neighbour");
        await neighbour.Enter();
        long neighbourId = (await neighbour.Ask<Resp.DynamicStartupData>("load/current")).playerInfo!.id;
        // From nine tiles east, the neighbour needs 2 seconds to the ground, while the player
        // needs 20. His 30 spears then gather until 252, so he is still there when the player
        // arrives.
        await Change(_ => Server.Get<MapBook>().MoveCity(neighbourId, Home with { X = Home.X + 9 }));
        await neighbour.Ask<Resp.ExtendedMarch>("march/send", Gather(taken));
        await Send(Gather(taken, 10));
        await Send(Gather(gone, 10));
        // Has to follow the order, since an order for a missing target is refused.
        await Remove(gone);

        Clock.Advance(22);
        Assert.All((await State()).ownMarches, march => Assert.Equal((MarchType_RETURNING_FARM, 0), (march.march!.marchType, march.loot.Count)));
        // The ground at 11 tiles is reached at 22, after the taken one at 20, so its report comes
        // first.
        Assert.Equal(
            [ReportSummary_FARMING_ENDED_FARMING_GROUND_DEPLETED, ReportSummary_FARMING_ENDED_BEGINNER_REACHED_OCCUPIED_FARMING_GROUND], await Reports());
        var occupier = await Player.Ask<Resp.ExtendedMarch>("march/info", new Req.MarchInfoRequest { farmingGroundId = taken });
        // Another player learns who occupies the ground and how much he can carry, but the troop
        // list stays empty.
        Assert.Equal(((int)neighbourId, 300L, 0), (occupier.march!.player!.id, occupier.lootCapacity, occupier.army!.troops.Count));
    }

    /// <summary>A refusal would open a box that the player has not asked for.</summary>
    [Fact]
    public async Task Clients_may_ask_about_an_army_that_has_left_its_ground() =>
        Assert.Null(await Player.Ask("march/info", new Req.MarchInfoRequest { farmingGroundId = await PlaceGround() }));

    [Fact]
    public async Task The_gathering_ends_when_the_ground_expires()
    {
        long ground = await PlaceGround();
        await Change(world => world.Table<MapThingRow>().All.Single(thing => thing.Id == ground).ExpiresAt = At(70));
        await Send(Gather(ground));
        Clock.Advance(70);
        var back = await OnlyMarch();
        // Arrival at 20 and expiry at 70 leave 50 seconds, and 50 * 1.2 is 60.
        Assert.Equal((MarchType_RETURNING_FARM, 60), (back.march!.marchType, Assert.Single(back.loot).amount));
    }

    /// <summary>A shrine requires a guardian of the beast's kind, and troops can only carry a tenth as much from it.</summary>
    [Fact]
    public async Task A_dead_beast_can_turn_into_a_shrine_where_only_its_kind_may_gather()
    {
        long beast = await PlaceBeast();
        await Change(world =>
        {
            var body = world.Table<MapThingRow>().Edit(world.Table<MapThingRow>().All.Single(thing => thing.Id == beast));
            (body.Health, body.BecomesShrine, body.ExpiresAt) = (0, true, At(60));
        });
        Clock.Advance(60);
        // Looks on the beast's tile for what has taken its place, without relying on the beast's
        // id.
        long shrine = (await Server.Run(_ => Server.Get<MapBook>().ThingAt(Home with { X = Home.X + 10 })))!.Id;
        await Refused(REQUIREMENT_MISSING, "march/send", Gather(shrine));

        await Server.Developer.Run(Me, "guardians/give", ("guardianId", CROCODILE), ("level", 1), ("evolution", 0));
        var order = Gather(shrine);
        order.army!.guardians.Add(new() { id = (await State()).guardian.Single().id });
        await Send(order);
        Clock.Advance(20);
        // 30 troops would carry 300 from a farming ground, and a tenth of that is 30.
        Assert.Equal((30, "WORSHIP"), ((await OnlyMarch()).lootCapacity, (await OnlyMarch()).targetLocaKey));
    }
}
