/*
 * Lets two allies attack a third player's city and compares what the three of them are told.
 * InitializeAsync connects the victim and prepares his city, and DisposeAsync closes that
 * connection. The tests start the rally with StartOnCity, wait DELAY seconds until the armies
 * leave and then WAY seconds until they arrive. A raised shield and bots that might defend the
 * city's attacker are tried as well.
 */
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services.Rallies;

/// <summary>Tests rallies against the city of a third player, ten tiles to the north.</summary>
public sealed class CityRallyTests : RallyTest
{
    /// <summary>
    /// Seconds the joint army needs from Player's city to the victim's.
    /// </summary>
    const int WAY = 20;

    PlainPlayer _victim = null!;
    int _victimId;
    long _city;

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        _victim = new(Server.Url, "device-3");
        await _victim.Enter();
        var state = await StateOf(_victim);
        (_victimId, _city) = (state.playerInfo!.id, state.city!.city!.id);
        await Change(world =>
        {
            var map = Server.Get<MapBook>();
            var tile = Home with { Y = Home.Y + 10 };
            // The tile and its surroundings are emptied before the city moves there. The array is
            // a copy, because removing things changes what is being listed.
            foreach (var thing in map.ThingsIn(tile.Square(1)).ToArray()) map.Remove(thing);
            map.MoveCity(_victimId, tile);
            // A duration of zero ends the shield, which would otherwise turn the attack away.
            Server.Get<CityBook>().Shield(_victimId, 0);
            // Ten troops of each kind leave a weak defence, so that the attackers can win and
            // plunder.
            foreach (var row in world.Table<TroopRow>().Of(_victimId).ToArray()) world.Table<TroopRow>().Edit(row).Ready = 10;
        });
    }

    public override async ValueTask DisposeAsync()
    {
        _victim.Dispose();
        await base.DisposeAsync();
    }

    [Fact]
    public async Task The_armies_plunder_together_and_all_three_players_read_of_it()
    {
        // The argument is evaluated first, so the rally exists before Friend joins it.
        await Join(Friend, await StartOnCity());
        Clock.Advance(DELAY);
        // The victim sees one warning although two armies are coming, because they march as one.
        var warning = Assert.Single((await StateOf(_victim)).incomingReports);
        Assert.Equal(Shr.MarchType.MarchType_RALLY_ATTACK, warning.marchType);
        // This state is read before the attack hits, to compare the end of the fire afterwards.
        var goods = await StateOf(_victim);
        Clock.Advance(WAY);

        var victims = Assert.Single(await ReportsOf(_victim, ReportType_BATTLE_REPORT)).report!.battleReport!;
        var reports = (await ReportsOf(Player, ReportType_BATTLE_REPORT)).Concat(await ReportsOf(Friend, ReportType_BATTLE_REPORT)).ToList();
        Assert.Equal(2, reports.Count);
        Assert.Equal([ME, FRIEND_ID, _victimId], victims.troopOwners.Select(owner => owner.id));
        foreach (var lost in victims.lootItem)
        {
            var parts = reports.SelectMany(report => report.report!.battleReport!.lootItem).Where(part => part.type == lost.type);
            double taken = parts.Sum(part => (double)part.amount);
            // Shares are whole numbers, so dividing may lose up to one unit: 101 split evenly
            // gives 50 and 50, which makes 100.
            Assert.InRange(taken, (double)lost.amount - 1, (double)lost.amount);
        }
        Assert.NotEmpty(victims.lootItem);
        Assert.True((await StateOf(_victim)).city!.city!.burningUntil > goods.city!.city!.burningUntil);
        Clock.Advance(2 * WAY);
        Assert.Empty((await State()).ownMarches.Concat((await StateOf(Friend)).ownMarches));
    }

    [Fact]
    public async Task A_shield_that_was_raised_meanwhile_sends_everybody_home()
    {
        await Join(Friend, await StartOnCity());
        Clock.Advance(DELAY);
        // The shield rises when the armies have already left, so it has to be checked on arrival
        // too.
        await Change(_ => Server.Get<CityBook>().Shield(_victimId, 600));
        Clock.Advance(3 * WAY);
        // All 200 troops of both players are ready again, which shows that no battle took place.
        Assert.Equal((200, 200), (await ReadyIn(Player), await ReadyIn(Friend)));
        foreach (var player in new[] { Player, Friend })
        {
            var letters = await player.Ask<Resp.SystemMailHeaderList>("systemmails/list", new Req.MessageRange { limit = 1 });
            Assert.Contains("no_fight_shielded", letters.headers[0].summary);
        }
    }

    /// <summary>Bots of an alliance help each member who is attacked.</summary>
    [Fact]
    public async Task Nobody_defends_the_leader_against_the_allies_who_join_him()
    {
        await Server.Developer.Run(ME, "alliance/fill", ("members", 12));
        await StartOnCity();
        // Short steps are needed because a helper could come and go unnoticed within one long
        // jump.
        for (int time = 0; time < DELAY; time += 10)
        {
            Clock.Advance(10);
            Assert.DoesNotContain((await State()).incomingReports, report => report.marchType == Shr.MarchType.MarchType_REINFORCEMENT);
        }
        // Without this check the test would also pass if the bots did nothing at all.
        Assert.NotEmpty((await RallyOf(Player)).participants);
    }

    async Task<Resp.RallyInfo> StartOnCity()
    {
        var order = Order(STRONG, 60, _city);
        order.march!.targetType = Shr.TargetType.TargetType_PLAYER;             // as clients do
        await Player.Ask<Resp.ExtendedMarch>("march/rally/start", order);
        // The rally is read as Friend sees it, so the tests can pass it straight to Join.
        return await RallyOf(Friend);
    }
}
