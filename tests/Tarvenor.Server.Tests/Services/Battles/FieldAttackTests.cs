/*
 * Checks what happens when the player's army reaches a farming ground that another army holds or
 * has held: a battle, a retreat without a fight, or peace with an ally. InitializeAsync lets the
 * other player's army arrive and gather first, so the tests begin with an occupied ground. A
 * typical test sends an army with Send and Gather, advances the clock to its arrival, and then
 * compares march types, soldiers and report headers on both sides. Arrivals depend on the clock,
 * so the order of orders, data changes and Clock.Advance is part of the case.
 */
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services.Battles;

/// <summary>The other player has been gathering for a minute on a farming ground five tiles away.</summary>
public sealed class FieldAttackTests : BattleTest
{
    /// <summary>
    /// Seconds to the ground in _ground. The tests reckon with two seconds a tile: 5 tiles take 10
    /// seconds, and the 9 tiles of the ally test take 18.
    /// </summary>
    const int WAY = 10;

    long _ground;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        _ground = await PlaceGround(distance: 5);
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them, (SPEARS, 60));
        // Level 6 is needed for a fight: at level 5 the other player counts as a beginner, and the
        // army would go home unharmed.
        await SetPalace(6);
        // 40 of the 60 spears leave and 20 stay in the city, which the ally test sends out later.
        await Other.Ask<Resp.ExtendedMarch>("march/send", Gather(_ground, spears: 40));
        // The first 10 seconds bring the army to the ground, and the other 60 are spent gathering,
        // so there is something to carry home.
        Clock.Advance(WAY + 60);
    }

    [Fact]
    public async Task The_winner_takes_the_ground_and_the_loser_brings_home_what_was_gathered()
    {
        var march = await Send(Gather(_ground, spears: 100));
        // The order is the same as for gathering on a free ground. The march becomes an attack
        // because somebody holds the ground when it is sent, and it turns into an occupier after
        // the victory.
        Assert.Equal(Shr.MarchType.MarchType_PLUNDER, march.march!.marchType);
        Clock.Advance(WAY);
        var winner = (await OnlyMarch()).march!;
        // reachedDestination tells a battle from a quiet arrival: it is true here after a fight,
        // and false in the tests where nobody was fought.
        Assert.Equal((Shr.MarchType.MarchType_OCCUPIER, true), (winner.marchType, winner.reachedDestination));
        await Player.Ask<Resp.MapCity>("city/activateshield");          // the attack is over
        // The clock stands at the moment of the battle, so the loser's march is still on its way
        // and can be examined with its loot.
        var loser = Assert.Single((await TheirState()).ownMarches);
        Assert.Equal(Shr.MarchType.MarchType_RETURNING_FARM, loser.march!.marchType);
        Assert.True(Assert.Single(loser.loot).amount > 0);
        Assert.Equal(ReportSummary_SUCCESS_ATTACKING_FARMING_GROUND_BY_EXTREME_DOMINANCE, (await ReportOf(Player, ReportType_BATTLE_REPORT)).header!.summary);
        Assert.Equal(ReportSummary_FAILURE_DEFENDING_FARMING_GROUND_BY_EXTREME_DOMINANCE, (await ReportOf(Other, ReportType_BATTLE_REPORT)).header!.summary);
        Assert.Equal(ReportSummary_FARMING_ENDED_DRIVEN_OUT, (await ReportOf(Other, ReportType_FARMING_REPORT)).header!.summary);
    }

    [Fact]
    public async Task A_beaten_attacker_goes_home_and_the_others_go_on()
    {
        // 15 spears against 40 lose, but some survive. With no survivors there would be no march
        // left for OnlyMarch to find.
        await Send(Gather(_ground, spears: 15));
        Clock.Advance(WAY);
        var beaten = (await OnlyMarch()).march!;
        Assert.Equal((Shr.MarchType.MarchType_RETURNING_ARMY, true), (beaten.marchType, beaten.reachedDestination));
        Assert.Equal(Shr.MarchType.MarchType_OCCUPIER, Assert.Single((await TheirState()).ownMarches).march!.marchType);
    }

    /// <summary>Players are told of a battle when an army that has reached its destination turns back or begins to gather.</summary>
    [Theory]
    [InlineData(true, Shr.MarchType.MarchType_OCCUPIER)]
    [InlineData(false, Shr.MarchType.MarchType_RETURNING_ARMY)]
    public async Task An_army_that_meets_nobody_on_the_ground_reports_no_battle(bool isGroundLeft, Shr.MarchType type)
    {
        await Send(Gather(_ground, spears: 100));
        // The holder of the ground is warned of the approaching army. The recall below withdraws
        // the warning although the attacker marches on, because its target has gone.
        Assert.Single((await TheirState()).incomingReports);
        await Other.Ask<Resp.ExtendedMarch>("march/recall", new Req.MarchRecallRequest { id = (await TheirState()).ownMarches.Single().march!.id });
        Assert.Empty((await TheirState()).incomingReports);
        // Without the ground the army has nothing to occupy and turns back. With it, the army
        // starts to gather as if the ground had been free from the start.
        if (!isGroundLeft) await Remove(_ground);
        Clock.Advance(WAY);
        var march = (await OnlyMarch()).march!;
        Assert.Equal((type, false), (march.marchType, march.reachedDestination));
    }

    [Fact]
    public async Task A_destroyed_army_leaves_everything_in_the_ground()
    {
        // Read after a minute of gathering, and equal again after the defeat: what an army has
        // gathered is not taken from the ground while it stays, and is lost with it.
        int amount = (await Thing(_ground))!.Amount;
        await Change(world => world.Table<MarchRow>().Edit(world.Table<MarchRow>().Of(Them).Single()).Troops[0].Ready = 5);     // too few for undead troops
        // Empties the city as well, so that the count of 0 soldiers below speaks for the army on
        // the ground and for the 20 spears at home.
        await Garrison(Them);
        await Garrison(Me, (Shr.TroopId.TroopId_TROOP_T4_DAMAGER, 100));
        var order = Gather(_ground);
        // Gather fills in spears, so the list is replaced to send the stronger troops that leave
        // no survivors.
        order.army!.troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T4_DAMAGER, amount = 100 }];
        await Send(order);
        Clock.Advance(WAY);
        Assert.Empty((await TheirState()).ownMarches);
        Assert.Equal(0, Soldiers(await TheirState()));
        Assert.Equal(amount, (await Thing(_ground))!.Amount);
    }

    [Fact]
    public async Task The_winner_goes_home_if_the_loser_has_just_emptied_the_ground()
    {
        // The loser has gathered for over a minute and takes the single remaining unit along when
        // driven out. The winner then stands on an empty ground, so it gets a farming report and
        // returns instead of occupying.
        await Change(_ => Server.Get<MapBook>().Edit(Server.Get<MapBook>().Find(_ground)!).Amount = 1);
        await Send(Gather(_ground, spears: 100));
        Clock.Advance(WAY);
        Assert.Equal(Shr.MarchType.MarchType_RETURNING_ARMY, (await OnlyMarch()).march!.marchType);
        Assert.Equal(ReportSummary_FARMING_ENDED_FARMING_GROUND_DEPLETED, (await ReportOf(Player, ReportType_FARMING_REPORT)).header!.summary);
    }

    [Fact]
    public async Task Beginners_go_home_without_a_fight()
    {
        // Lowers the palace of the defender, not of the attacker, since SetPalace changes the
        // other player's city.
        await SetPalace(5);
        await Send(Gather(_ground, spears: 100));
        Clock.Advance(WAY);
        Assert.Equal(60, Soldiers(await TheirState()));
        Assert.Equal(ReportSummary_FARMING_ENDED_BEGINNER_WAS_ATTACKED, (await ReportOf(Other, ReportType_FARMING_REPORT)).header!.summary);
        // The 100 spears are on the ground at this moment, so Soldiers counts marching troops too.
        // Both totals are unchanged, which shows that nobody fell.
        Assert.Equal(100, Soldiers(await State()));
        Assert.Equal(Shr.MarchType.MarchType_OCCUPIER, Assert.Single((await State()).ownMarches).march!.marchType);
    }

    [Fact]
    public async Task The_armies_of_bots_can_be_driven_out_as_well()
    {
        // A second ground, as the other player still holds the first. At 4 tiles the way takes 8
        // seconds, so advancing by WAY is enough.
        long ground = await PlaceGround(distance: 4);
        await Server.Developer.Run(Me, "march/occupy", (await Thing(ground))!.Tile.ToMessage());
        Clock.Advance(2);
        await Send(Gather(ground, spears: 100));
        Clock.Advance(WAY);
        Assert.Equal(Shr.MarchType.MarchType_OCCUPIER, Assert.Single((await State()).ownMarches).march!.marchType);
        // Long enough for the marches of the player, the bot and the other player to finish, so
        // the whole table must be empty and no army may be left stranded.
        Clock.Advance(10_000);
        Assert.Empty(await Server.Run(world => world.Table<MarchRow>().All.ToArray()));
    }

    /// <summary>The bot whose army was to be driven out has left, and an ally was there first.</summary>
    [Fact]
    public async Task An_ally_whom_armies_and_spies_meet_on_the_ground_is_left_in_peace()
    {
        var alliance = await Player.Ask<Shr.AllianceInfo>("alliance/management/create",
            new Req.Alliance { name = "River-Kings", tag = "RIV", providedAnkhsCost = 200 });
        await Other.Ask<Shr.AllianceInfo>("alliance/membership/join", new Req.Alliance { id = alliance.id });
        long ground = await PlaceGround(distance: 9);
        await Server.Developer.Run(Me, "march/occupy", (await Thing(ground))!.Tile.ToMessage());
        Clock.Advance(2);
        // The bot holds the ground at this point, so the march sets out as an attack. Whom it
        // meets is decided on arrival, when an ally stands there.
        Assert.Equal(Shr.MarchType.MarchType_PLUNDER, (await Send(Gather(ground, spears: 100))).march!.marchType);
        await Player.Ask<Resp.ExtendedMarch>("march/spy", Order(Shr.TargetType.TargetType_FARMINGGROUND, ground));
        // Takes the bot's army off the map without a battle. The owner must be checked too,
        // because the player's own army and spies have the same target and Single would fail on
        // several rows.
        await Change(world => world.Table<MarchRow>().Remove(world.Table<MarchRow>().All.Single(march => march.TargetId == ground && march.Owner != Me)));
        await Other.Ask<Resp.ExtendedMarch>("march/send", Gather(ground, spears: 20));
        // Nine tiles at two seconds each.
        Clock.Advance(18);
        Assert.Equal((100, 60), (Soldiers(await State()), Soldiers(await TheirState())));
        var returning = (await OnlyMarch()).march!;
        Assert.Equal((Shr.MarchType.MarchType_RETURNING_ARMY, false), (returning.marchType, returning.reachedDestination));
        // The list must hold exactly this one entry, so neither a battle report nor a spy report
        // may appear beside it.
        Assert.Equal([ReportSummary_FARMING_ENDED_BEGINNER_REACHED_OCCUPIED_FARMING_GROUND], await Reports());
    }

    Task SetPalace(int level) => Change(world =>
    {
        var table = world.Table<BuildingRow>();
        table.Edit(table.Of(Them).Single(building => building.Type == Shr.BuildingType.BuildingType_PALACE)).Level = level;
    });
}
