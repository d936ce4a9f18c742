/*
 * Follows troops that one player lends to an ally's city, from the order until they are home
 * again, entirely through server requests and a clock that the tests move by hand. Player acts as
 * Me and owns the spears, while Other acts as Them and is the host ten tiles to the east.
 * InitializeAsync must have run first, because it gives the host the alliance hall and both sides
 * known garrisons. The tests then send an army built by Reinforce, advance the clock to its
 * arrival and compare what owner and host are told, with Capacity reporting the room used in the
 * host's city.
 */
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Server.Tests.Services.Marches;

public sealed class ReinforcementTests : AlliedMarchTest
{
    const int NO_ROOM = 47, WRONG_HOST = 48;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Build(Them, 21, Shr.BuildingType.BuildingType_ALLIANCE_HALL, 1);
        // Me starts with exactly 300 spears and the host with no troops listed, so later totals
        // and battle statistics can be traced to the guests alone.
        await Garrison(Me, (SPEARS, 300));
        await Garrison(Them);
    }

    [Fact]
    public async Task Reinforcements_stay_with_the_host_until_one_of_the_two_sends_them_home()
    {
        var march = await Send(Reinforce(80));
        Assert.Equal((MarchType_REINFORCEMENT, At(THERE)), (march.march!.marchType, march.march.arrivalAt));
        Assert.Equal(At(THERE), Assert.Single((await TheirState()).incomingReports).arrivalAt);
        Clock.Advance(THERE);
        // An arrival time of -1 marks an army that has arrived and stays. The march remains in the
        // owner's list with its type unchanged.
        Assert.Equal((MarchType_REINFORCEMENT, -1), ((await OnlyMarch()).march!.marchType, (await OnlyMarch()).march!.arrivalAt));
        var guests = Assert.Single((await TheirState()).incomingReports);
        Assert.Equal((-1, 80, (int)Me), (guests.arrivalAt, guests.totalAmount, guests.playerInfo!.id));
        Assert.Equal((80, 200), await Capacity());

        // The host sends the guests away with the id from his own incoming report, not with an id
        // the owner gave him.
        Assert.Null(await Other.Ask("march/recall", new Req.MarchRecallRequest { id = guests.id }));
        Assert.Equal(MarchType_RETURNING_REINFORCEMENT, (await OnlyMarch()).march!.marchType);
        Assert.Empty((await TheirState()).incomingReports);
        Clock.Advance(BACK);
        // The full 300 shows that the 80 guests rejoined the 220 spears that had stayed at home.
        Assert.Equal(300, (await Spears()).amount);

        // The second half covers the other way home, in which the owner recalls the army after it
        // has arrived.
        march = await Send(Reinforce(10));
        Clock.Advance(THERE);
        Assert.Equal(MarchType_RETURNING_REINFORCEMENT, (await Recall(march)).march!.marchType);
    }

    [Theory]
    [InlineData("too many", NO_ROOM)]
    [InlineData("a second army", NO_ROOM)]
    [InlineData("a stranger", WRONG_HOST)]
    [InlineData("the own city", WRONG_HOST)]
    public async Task Some_cities_take_no_reinforcements(string why, int code)
    {
        // The limit is 200, so 201 is the smallest army that is too large. The other cases send
        // 10, so that size cannot be the reason for their refusal.
        var order = Reinforce(why == "too many" ? 201 : 10);
        // The first army is still on its way when the second is ordered. Together they are only 20
        // spears, so the refusal comes from a second army of the same owner and not from the limit
        // of 200.
        if (why == "a second army") await Send(order);
        if (why == "a stranger") await Other.Ask("alliance/membership/leave");
        if (why == "the own city") order.targetObjectId = (await State()).city!.city!.id;
        // The extra march size of 1000 keeps the player's own limit out of the way, so that the
        // order for 201 is judged by the host's room.
        await Change(world => world.Table<Tarvenor.Server.Services.Modifiers.ModifierRow>().Add(Me, "test",
            new() { Target = Shr.ModifierTarget.ModifierTarget_MARCH_SIZE, Summand = 1000, ExpiresAt = At(1000) }));
        await Refused(code, "march/send", order);
    }

    [Fact]
    public async Task Reinforcements_fight_for_the_city_and_their_owner_reads_about_it()
    {
        await Send(Reinforce(100));
        Clock.Advance(THERE);
        // The developer command lets an attack reach the host ten seconds later, when the guests
        // are already in the city.
        await Server.Developer.Run(Them, "march/attack_me", ("seconds", 10));
        Clock.Advance(10);
        var (mine, theirs) = (await ReportOf(Player, Shr.ReportType.ReportType_BATTLE_REPORT), await ReportOf(Other, Shr.ReportType.ReportType_BATTLE_REPORT));
        var battle = mine.report!.battleReport!;
        Assert.Equal(battle.ToBytes(), theirs.report!.battleReport!.ToBytes());
        var fighters = Assert.Single(battle.defender!.statistics);
        // The statistics name their owner only by an index into troopOwners, so the index has to
        // be resolved before the id can be compared.
        Assert.Equal(((int)Me, 100), (battle.troopOwners[fighters.troopOwnerIndex].id, fighters.summary!.initialAmount));
        var troops = (await State()).ownMarches.SelectMany(march => march.army!.troops).ToList();
        // Killed troops disappear, but wounded ones still count as the owner's. If 30 of 100 were
        // killed, healthy and wounded guests together would have to make 70.
        Assert.Equal(100 - fighters.summary.killedAmount, troops.Sum(troop => troop.amount + troop.inHospitalAmount));
    }

    /// <summary>The owner reads the reason if it was not his own decision.</summary>
    [Theory]
    [InlineData("the host leaves", "troops_no_host")]
    [InlineData("the host moves", "troops_no_host")]
    [InlineData("the host disbands", "alliance_disbanded")]
    [InlineData("the owner disbands", "welcome")]
    public async Task Reinforcements_go_home_when_the_stay_makes_no_sense_any_more(string why, string letter)
    {
        await Send(Reinforce(100));
        Clock.Advance(THERE);
        if (why == "the host leaves") await Other.Ask("alliance/membership/leave");
        if (why == "the host moves") await Other.Ask<Shr.Coordinates>("teleport/random");
        if (why == "the host disbands")
        {
            // Only Me can disband at first, as the last case does, so the leadership has to pass
            // to the host before he can do it.
            await Player.Ask<Resp.AllianceDetail>("alliance/management/transfer_leadership", new Shr.PlayerInfo { id = Them });
            await Other.Ask("alliance/management/disband");
        }
        if (why == "the owner disbands") await Player.Ask("alliance/management/disband");
        Assert.Equal(MarchType_RETURNING_REINFORCEMENT, (await OnlyMarch()).march!.marchType);
        // The way home starts at the tile where the guests stood, even if the host's city has
        // moved away from it.
        Assert.Equal(Home with { X = Home.X + 10 }, Tile.Of((await OnlyMarch()).march!.origin));
        // When the owner disbands, the welcome letter must still be the newest, which shows that
        // no letter about the return was added.
        Assert.Contains(letter, await NewestLetter());
    }

    [Fact]
    public async Task The_owner_reads_that_the_host_has_moved_before_they_arrived()
    {
        await Send(Reinforce(100));
        // The host moves while the army is under way, and the owner learns of it at the time of
        // arrival.
        await Other.Ask<Shr.Coordinates>("teleport/random");
        Clock.Advance(THERE);
        Assert.Contains("no_fight_gone", await NewestLetter());
    }

    [Fact]
    public async Task A_bot_of_the_alliance_helps_against_an_attack()
    {
        await Server.Developer.Run(Me, "alliance/fill", ("members", 12));
        await Server.Developer.Run(Them, "march/attack_me", ("seconds", 3000));
        // The attack itself is also an incoming report, so plunder is filtered out before a single
        // helper is expected.
        Assert.Equal(MarchType_REINFORCEMENT, Assert.Single((await TheirState()).incomingReports, report => report.marchType != MarchType_PLUNDER).marchType);
        // One second before the attack hits, the helper must already be in the city and take up
        // room.
        Clock.Advance(2999);
        Assert.NotEqual(0, (await Capacity()).Taken);
        // Equal minimum and maximum coordinates reduce the viewport to the host's tile. The attack
        // is the only march shown there, so the waiting helper does not appear.
        var city = new Req.MapViewport { minX = Home.X + 10, minY = Home.Y, maxX = Home.X + 10, maxY = Home.Y };
        Assert.Equal(MarchType_PLUNDER, Assert.Single((await Player.Ask<Resp.Viewport>("map/get", city)).marches).marchType);
        Clock.Advance(2 * 3600);
        Assert.Equal(0, (await Capacity()).Taken);
    }

    /// <summary>
    /// The owner asks about the host's city, so the result covers the room that guests take there.
    /// With 80 spears inside it is (80, 200).
    /// </summary>
    async Task<(int Taken, int Limit)> Capacity()
    {
        var info = await Player.Ask<Resp.ReinforcementInfo>("reinforcement/info", new Req.PlayerId { id = Them });
        return (info.currentCapacity, info.capacityLimit);
    }

    Req.March Reinforce(int spears)
    {
        var order = Order(Shr.TargetType.TargetType_CITY, TheirCity, (SPEARS, spears));
        order.marchType = MarchType_REINFORCEMENT;
        return order;
    }
}
