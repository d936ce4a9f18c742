/*
 * Plays rallies through the server's requests while moving the clock by hand, so that departure,
 * battle and return happen at known seconds. Most scenarios begin with StartOnDungeon as the
 * player and Join as the friend, advance the clock by DELAY and WAY, and then compare marches,
 * reports, stamina and ready troops. Two times matter throughout: the rally leaves at START +
 * DELAY, and a march between neighbouring places takes WAY. Further tests cover refused orders,
 * developer commands and the capacity of a rally.
 */
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Troops;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services.Rallies;

/// <summary>Tests rallies from their start to the return of the armies.</summary>
public sealed class RallyTests : RallyTest
{
    /// <summary>
    /// In seconds: the time a march needs for the 10 tiles between the cities, or between the
    /// player's city and the dungeon.
    /// </summary>
    const int WAY = 20;

    [Fact]
    public async Task Allies_leave_together_fight_one_battle_and_share_what_they_find()
    {
        var rally = await StartOnDungeon();
        // The 60 are the initiator's own troops, which count towards the capacity from the start.
        Assert.Equal((ME, (long)START + DELAY, 60L), (rally.initiator!.playerInfo!.id, rally.expiresAt, rally.currentTroopCapacity));
        var support = await Join(Friend, rally);
        Assert.Equal((MarchType_RALLY_SUPPORT, (long)START + WAY), (support.march!.marchType, support.march.arrivalAt));
        // The friend's joining must reach the initiator as a push, without a request from him.
        await HearUntil<Resp.RallyInfo>(Player, told => told.participants.Exists(participant => participant.playerInfo!.id == FRIEND_ID));

        Clock.Advance(DELAY);
        rally = await RallyOf(Player);
        // The support arrived at second 20, long before the departure at 300, so the joint march
        // reaches the dungeon at second 320.
        Assert.Equal((long)START + DELAY + WAY, rally.marchArrivalAt);
        Clock.Advance(WAY);
        Assert.Empty((await StateOf(Friend)).rallies);
        var battle = Assert.Single(await ReportsOf(Player, ReportType_BATTLE_REPORT)).report!.battleReport!;
        var theirs = Assert.Single(await ReportsOf(Friend, ReportType_BATTLE_REPORT)).report!.battleReport!;
        // The order of the owners matters: troopOwnerIndex in the statistics points into this
        // list, so 0 is the initiator and 1 the friend in the loop below.
        Assert.Equal([ME, FRIEND_ID], battle.troopOwners.Take(2).Select(owner => owner.id));
        // Compares the loot entry by entry: the player sent 60 troops and the friend 40, so the
        // player's share must be at least as large, and the friend's must not be empty.
        Assert.All(battle.lootItem.Zip(theirs.lootItem), parts => Assert.True(parts.First.amount >= parts.Second.amount && parts.Second.amount > 0));

        Clock.Advance(3 * WAY);
        foreach (var (player, owner) in new[] { (Player, 0), (Friend, 1) })
        {
            Assert.Empty((await StateOf(player)).ownMarches);
            var armies = battle.attacker!.statistics.Where(kind => kind.troopOwnerIndex == owner);
            int lost = armies.Sum(kind => kind.summary!.initialAmount - kind.summary.survivingAmount);
            // If 5 of an owner's troops did not survive, between 195 and 200 must be ready at
            // home.
            Assert.InRange(await ReadyIn(player), 200 - lost, 200);                     // some of the killed troops have risen as undead
        }
    }

    [Fact]
    public async Task A_beaten_rally_brings_home_all_who_are_not_reported_dead()
    {
        const Shr.TroopId undead = Shr.TroopId.TroopId_UNDEAD_T1;
        await Change(world =>
        {
            // Ten undead raise each city from 200 to 210 troops.
            foreach (long player in new[] { ME, FRIEND_ID }) world.Table<TroopRow>().Add(player, undead.ToString(), new() { Id = undead, Ready = 10 });
        });
        await Player.Ask<Resp.ExtendedMarch>("march/rally/start", WithUndead(Order(SPEARS, 90, Dungeon, APOSTATE)));
        await Friend.Ask<Resp.ExtendedMarch>("march/rally/join", WithUndead(Order(SPEARS, 80, rally: (await RallyOf(Friend)).id)));
        // That is 380 seconds: 300 of waiting, 20 to the dungeon, and 60 for the armies to get
        // home.
        Clock.Advance(DELAY + 4 * WAY);
        var army = Assert.Single(await ReportsOf(Player, ReportType_BATTLE_REPORT)).report!.battleReport!.attacker!;
        foreach (var (player, owner) in new[] { (Player, 0), (Friend, 1) })
        {
            int killed = army.statistics.Where(kind => kind.troopOwnerIndex == owner).Sum(kind => kind.summary!.killedAmount);
            Assert.Contains(army.zombiesCreated, kind => kind.troopOwnerIndex == owner);
            // Here the number is exact, although new undead were created: with 30 troops reported
            // as killed, 180 must be ready.
            Assert.Equal(210 - killed, await ReadyIn(player));
        }

        // Adds the ten undead to the order it is given and returns that same order, so that the
        // call fits into the request.
        static Req.RallyAttack WithUndead(Req.RallyAttack order)
        {
            order.march!.army!.troops.Add(new() { troopId = undead, amount = 10 });
            return order;
        }
    }

    /// <summary>
    /// The first six values of end are the requests to send, while the last two name changes to the
    /// map and reach the default case. The second value is the summary of the cancel report the
    /// friend must get, or null where he leaves by his own doing and gets none.
    /// </summary>
    [Theory]
    [InlineData("rally/stop", ReportSummary_RALLY_CANCELLED_BY_REQUEST)]
    [InlineData("rally/kick", ReportSummary_RALLY_CANCELLED_PLAYER_KICKED)]
    [InlineData("rally/leave", null)]
    [InlineData("march/recall", null)]
    [InlineData("alliance/membership/leave", null)]
    [InlineData("alliance/management/kick", ReportSummary_RALLY_CANCELLED_PLAYER_KICKED)]
    [InlineData("the dungeon closes", ReportSummary_RALLY_CANCELLED_DUNGEON_EXPIRED)]
    [InlineData("the apostate dies", ReportSummary_RALLY_CANCELLED_APOSTATE_KILLED)]
    public async Task Whatever_ends_it_everybody_comes_home(string end, Shr.ReportSummary? told)
    {
        var rally = await StartOnDungeon();
        // Must be read before joining, which costs stamina, because it is the amount to compare
        // with at the end.
        double stamina = await StaminaOf(Friend);
        var support = await Join(Friend, rally);
        Assert.True(await StaminaOf(Friend) < stamina);
        // After 21 seconds the friend's troops stand in the player's city, so they need a whole
        // WAY to get back.
        Clock.Advance(WAY + 1);
        switch (end)
        {
            case "rally/stop":
                await Player.Ask(end, new Req.RallyId { id = rally.id });
                break;
            case "rally/kick":
                await Player.Ask(end, new Req.KickRallyParticipant { rallyId = new() { id = rally.id }, playerId = FRIEND_ID });
                break;
            case "rally/leave":
                await Friend.Ask(end, new Req.RallyId { id = rally.id });
                break;
            case "march/recall":
                await Friend.Ask(end, new Req.MarchRecallRequest { id = support.march!.id });
                break;
            case "alliance/membership/leave":
                await Friend.Ask(end);
                break;
            case "alliance/management/kick":
                await Player.Ask(end, new Req.Kick { playerId = FRIEND_ID });
                break;
            default:
                // The map is changed without a word to the rally, so the clock goes on to second
                // 321, past the departure at 300, when the missing target has to be noticed.
                await Change(_ =>
                {
                    var map = Server.Get<MapBook>();
                    if (end == "the dungeon closes") map.Remove(map.Find(Dungeon)!);
                    else map.Edit(map.Find(Dungeon)!).Apostates[0].KilledAt = 1;
                });
                Clock.Advance(DELAY);
                break;
        }
        Assert.DoesNotContain((await StateOf(Friend)).ownMarches, march => march.march!.reachedDestination);        // which would announce a battle
        Clock.Advance(WAY);
        Assert.Equal(200, await ReadyIn(Friend));
        // SingleOrDefault gives null if there is no cancel report, which matches told being null,
        // and throws if there are two.
        Assert.Equal(told, (await ReportsOf(Friend, ReportType_RALLY_CANCEL_REPORT)).SingleOrDefault()?.header!.summary);
        // Stamina comes back exactly when a cancel report is due: a kicked friend is paid back,
        // one who leaves is not. The comparison also accepts an amount that has grown meanwhile.
        Assert.Equal(told != null, await StaminaOf(Friend) >= stamina);
        // When just the friend is out, the player's rally is still waiting and holds 60 of his
        // troops, so it must be stopped before they are counted. In the other cases it has already
        // ended.
        if (told is null or ReportSummary_RALLY_CANCELLED_PLAYER_KICKED) await Player.Ask("rally/stop", new Req.RallyId { id = rally.id });
        Assert.Equal(200, await ReadyIn(Player));
        Assert.Empty((await State()).rallies);
    }

    [Theory]
    [InlineData("disband")]
    [InlineData("kick")]
    public async Task Who_loses_his_alliance_gets_back_the_stamina_of_his_rally(string how)
    {
        double stamina = await StaminaOf(Friend);
        await Friend.Ask<Resp.ExtendedMarch>("march/rally/start", Order(STRONG, 60, Dungeon, APOSTATE));
        // Here the friend is the initiator. The clock stands still, so his troops must be ready at
        // once and his stamina can be compared exactly.
        await Player.Ask($"alliance/management/{how}", how == "kick" ? new Req.Kick { playerId = FRIEND_ID } : null);
        Assert.Equal(200, await ReadyIn(Friend));
        Assert.Single(await ReportsOf(Friend, ReportType_RALLY_CANCEL_REPORT));
        Assert.Equal(stamina, await StaminaOf(Friend));
    }

    static async Task<double> StaminaOf(PlainPlayer player) =>
        (await StateOf(player)).resource.First(resource => resource.resourceName == "ResourceName_STAMINA").amount;

    [Fact]
    public async Task Developers_can_hurry_a_rally()
    {
        var rally = await StartOnDungeon();
        var id = ("rallyId", (object)rally.id);
        await Server.Developer.Run(ME, "alliance/fill", ("members", 12));
        await Server.Developer.Run(ME, "rally/quick_support", id);
        Clock.Advance(1);
        // The friend never joined, so the one participant can come from nothing but the quick
        // support.
        Assert.Single((await RallyOf(Player)).participants);
        await Server.Developer.Run(ME, "rally/expire", id);
        Clock.Advance(1);
        // Without the command the arrival would be at second 320. The upper limit of 300 proves
        // that the waiting time was cut short.
        Assert.InRange((await RallyOf(Player)).marchArrivalAt, (long)START + 2, (long)START + DELAY);
        await Server.Developer.Run(ME, "rally/speed_up", id);
        Clock.Advance(1);
        Assert.Single(await ReportsOf(Player, ReportType_BATTLE_REPORT));
    }

    [Fact]
    public async Task Who_comes_too_late_turns_back()
    {
        var rally = await StartOnDungeon();
        // The support leaves at second 290 and would arrive at 310, but the rally departs at 300.
        // At that moment it must be on its way back and no longer be listed as a participant.
        Clock.Advance(DELAY - WAY / 2);
        await Join(Friend, rally);
        Clock.Advance(WAY / 2);
        Assert.Equal(MarchType_RETURNING_RALLY, Assert.Single((await StateOf(Friend)).ownMarches).march!.marchType);
        Assert.Empty((await RallyOf(Player)).participants);
    }

    [Fact]
    public async Task A_rally_on_its_way_cannot_be_changed()
    {
        var rally = await StartOnDungeon();
        var support = await Join(Friend, rally);
        Clock.Advance(DELAY);
        // Once the rally has left, stopping and joining it answer RALLY_GONE, while recalling a
        // march, the initiator's or a supporter's, answers WRONG_STATE.
        await Refused(RALLY_GONE, "rally/stop", new Req.RallyId { id = rally.id });
        await Refused(WRONG_STATE, "march/recall", new Req.MarchRecallRequest { id = rally.marchId });
        Assert.Equal(WRONG_STATE, await CodeOf(Friend, "march/recall", new Req.MarchRecallRequest { id = support.march!.id }));
        Assert.Equal(RALLY_GONE, await CodeOf(Friend, "march/rally/join", Order(SPEARS, 1, rally: rally.id)));
    }

    [Fact]
    public async Task Orders_against_the_rules_change_nothing()
    {
        const string start = "march/rally/start", join = "march/rally/join";
        // A delay of 10 is below the shortest waiting time. The following two orders name an
        // apostate and a rally with the id 77, which do not exist.
        await Refused(LIMIT_REACHED, start, Order(SPEARS, 10, Dungeon, APOSTATE, delay: 10));
        await Refused(TARGET_GONE, start, Order(SPEARS, 10, Dungeon, 77));
        await Refused(RALLY_GONE, join, Order(SPEARS, 10, rally: 77));
        var rally = await StartOnDungeon();
        // The initiator counts as having joined his own rally. The friend's order below fails for
        // another reason: the same apostate is already the target of a rally.
        await Refused(RALLY_ALREADY_JOINED, join, Order(SPEARS, 10, rally: rally.id));
        Assert.Equal(RALLY_DUPLICATE, await CodeOf(Friend, start, Order(SPEARS, 10, Dungeon, APOSTATE)));
        Assert.Equal(NOT_ALLOWED, await CodeOf(Friend, "rally/stop", new Req.RallyId { id = rally.id }));
        Assert.Equal(NOT_ALLOWED, await CodeOf(Friend, "rally/kick", new Req.KickRallyParticipant { rallyId = new() { id = rally.id }, playerId = ME }));

        using var stranger = new PlainPlayer(Server.Url, "device-3");
        await stranger.Enter();
        // Aims at the second apostate, because the first already has a rally and the refusal could
        // then come from the rule against duplicates instead of the missing alliance.
        Assert.Equal(NOT_ALLOWED, await CodeOf(stranger, start, Order(SPEARS, 10, Dungeon, 502)));
        Assert.Equal(RALLY_GONE, await CodeOf(stranger, join, Order(SPEARS, 10, rally: rally.id)));
        // Asking for a foreign rally is not refused, but the answer has no target.
        Assert.Null((await stranger.Ask<Resp.RallyDetail>("rally/get", new Req.RallyId { id = rally.id })).target);
    }

    [Fact]
    public async Task The_hall_and_its_bonuses_decide_how_many_can_come()
    {
        long plain = (await StartOnDungeon(SPEARS, 10)).maxTroopCapacity;
        // The first rally has to go before the second can start against the same apostate.
        await Player.Ask("rally/stop", new Req.RallyId { id = (await RallyOf(Player)).id });
        await Change(world => world.Table<ModifierRow>().Add(ME, "test",
            new() { Target = Shr.ModifierTarget.ModifierTarget_RALLY_ATTACK_CAPACITY, Factor = 0.1f, ExpiresAt = (long)START + 1000 }));
        var rally = await StartOnDungeon(SPEARS, 10);
        // A factor of 0.1 adds a tenth, in whole numbers: 500 would become 550, and 505 would
        // become 555.
        Assert.Equal(plain * 11 / 10, rally.maxTroopCapacity);
        // Sets the limit so that the edge can be tested: with 10 troops inside, 11 more make 21
        // and are refused, while 10 more make exactly 20 and are let in.
        await Change(_ => Server.Get<Tarvenor.Server.Services.Rallies.RallyBook>().Find(rally.id)!.Capacity = 20);
        Assert.Equal(RALLY_TOO_LARGE, await CodeOf(Friend, "march/rally/join", Order(SPEARS, 11, rally: rally.id)));
        await Join(Friend, rally, 10, SPEARS);
    }
}
