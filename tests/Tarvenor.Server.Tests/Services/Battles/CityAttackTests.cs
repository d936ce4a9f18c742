/*
 * Plays attacks on cities from the order to the aftermath. Most tests fill the garrisons, send an
 * army, advance the test clock by its travel time and then compare reports and player states with
 * what was read earlier. Because the battle falls into the step of the clock, values for
 * comparison have to be read before that step. Two tests at the end skip marches and clock and
 * call the battle or report services directly. The helpers at the bottom read a bot's garrison and
 * check that the numbers of soldiers in a battle add up.
 */
using Tarvenor.Rules.Battles;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Tests.Services.Battles;

public sealed class CityAttackTests : BattleTest
{
    const Shr.TroopId WALL = Shr.TroopId.TroopId_FORTIFICATION_T1_DAMAGER;

    /// <summary>
    /// The attacker's state is read before the march, right after the battle while the army is on
    /// its way back, and after its return. Loot is credited only on return, so the second state is
    /// the base to which the rewards are added.
    /// </summary>
    [Fact]
    public async Task The_winner_brings_home_what_the_loser_has_lost()
    {
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them, (SPEARS, 20));
        var (before, theirs) = (await State(), await TheirState());
        var march = await Send(Attack(TheirCity, (SPEARS, 100)));
        Assert.Equal((Shr.MarchType.MarchType_PLUNDER, Them), (march.march!.marchType, march.targetPlayer!.id));
        Clock.Advance(THERE);

        var battle = (await ReportOf(Player, ReportType_BATTLE_REPORT)).report!.battleReport!;
        var (mine, lost) = (await State(), await TheirState());
        // The attackers are still on the road at this moment, and some may be wounded. The sums
        // match only because Soldiers counts these troops too.
        AssertNobodyVanished(battle.attacker!, Soldiers(before), Soldiers(mine));
        AssertNobodyVanished(battle.defender!, Soldiers(theirs), Soldiers(lost));
        // The fire lasts one hour and begins with the battle, at START + THERE. The attacker's own
        // city must stay as it was.
        Assert.Equal(START + THERE + 3600, lost.city!.city!.burningUntil);
        Assert.Equal(before.city!.city!.burningUntil, mine.city!.city!.burningUntil);

        // Each surviving spearman carries 10 units, so 90 survivors could take 900, and the loot
        // may then lie between 896 and 900. This needs a victim who owns at least that much.
        long capacity = 10 * battle.attacker!.statistics.Sum(troops => troops.summary!.survivingAmount);
        Assert.InRange(battle.lootItem.Sum(reward => (long)reward.amount), capacity - 4, capacity);
        Clock.Advance(BACK);
        var after = await State();
        Assert.Empty(after.ownMarches);
        foreach (var reward in battle.lootItem)
        {
            Assert.Equal(Amount(mine, reward.type) + reward.amount, Amount(after, reward.type), tolerance: 20);      // the city's production continues
        }
    }

    /// <summary>
    /// Each player gets his own report, with the other one as the enemy and the opposite summary.
    /// The description of the defender, however, must be identical in both, down to its bytes.
    /// </summary>
    [Fact]
    public async Task Both_sides_read_the_same_battle_from_their_own_side()
    {
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them, (SPEARS, 40));
        await Send(Attack(TheirCity, (SPEARS, 100)));
        Clock.Advance(THERE);
        var (attackers, defenders) = (await ReportOf(Player, ReportType_BATTLE_REPORT), await ReportOf(Other, ReportType_BATTLE_REPORT));
        var (attack, defence) = (attackers.report!.battleReport!, defenders.report!.battleReport!);
        Assert.Equal((ReportSummary_SUCCESS_ATTACKING_CITY_BY_EXTREME_DOMINANCE, Them), (attackers.header!.summary, attack.enemy!.id));
        Assert.Equal((ReportSummary_FAILURE_DEFENDING_CITY_BY_EXTREME_DOMINANCE, (int)Me), (defenders.header!.summary, defence.enemy!.id));
        Assert.Equal(attack.defender!.ToBytes(), defence.defender!.ToBytes());

        // Neighbours help after the fire, but only once a day.
        Assert.NotEmpty((await ReportOf(Other, ReportType_REWARD_REPORT)).report!.rewardReport!.reward);
    }

    /// <summary>
    /// An attacker without survivors learns nothing about the garrison. His report counts 1
    /// attacker and 0 defenders, while the defender's report counts 1 and 105, the 100 spearmen
    /// plus the 5 pieces of wall.
    /// </summary>
    [Fact]
    public async Task A_lone_soldier_who_falls_is_no_spy()
    {
        await Garrison(Me, (SPEARS, 1));
        await Garrison(Them, (SPEARS, 100), (WALL, 5));
        await Send(Attack(TheirCity, (SPEARS, 1)));
        Clock.Advance(THERE);
        var (attackers, defenders) = (await ReportOf(Player, ReportType_BATTLE_REPORT), await ReportOf(Other, ReportType_BATTLE_REPORT));
        Assert.Equal(ReportSummary_FAILURE_ATTACKING_CITY_NO_SURVIVORS, attackers.header!.summary);
        Assert.Equal((1, 0), Seen(attackers));
        Assert.Equal((1, 105), Seen(defenders));

        static (int Attackers, int Defenders) Seen(Resp.Report report) =>
            (Count(report.report!.battleReport!.attacker!), Count(report.report.battleReport.defender!));
        // Troops that are listed without a summary count as zero instead of failing the test.
        static int Count(Shr.BattleValues side) => side.statistics.Sum(troops => troops.summary?.initialAmount ?? 0);
    }

    /// <summary>
    /// Only 5 soldiers stand behind the walls, yet the 100 attackers are stopped. As long as the
    /// walls hold, there must be no loot, no fire and no loss among those soldiers.
    /// </summary>
    [Fact]
    public async Task Walls_hold_and_nothing_is_taken()
    {
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them, (SPEARS, 5), (WALL, 200));
        var theirs = await TheirState();
        await Send(Attack(TheirCity, (SPEARS, 100)));
        Clock.Advance(THERE);
        var report = await ReportOf(Player, ReportType_BATTLE_REPORT);
        Assert.Equal(ReportSummary_FAILURE_ATTACKING_CITY_FORTIFICATIONS_HELD, report.header!.summary);
        Assert.Empty(report.report!.battleReport!.lootItem);
        var after = await TheirState();
        Assert.Equal(5, after.cityTroops.Single(troop => troop.troopId == SPEARS).amount);
        Assert.Equal(0, after.city!.city!.burningUntil);
        // The city may have produced food in the meantime, so only a decrease by more than one
        // unit is an error.
        Assert.True(Amount(after, "FOOD") >= Amount(theirs, "FOOD") - 1);
    }

    /// <summary>
    /// The victim's connection is closed before the army leaves, so the battle has to be settled
    /// without him. A new connection with the same device name leads to the same player, who finds
    /// an unread report and a burning city.
    /// </summary>
    [Fact]
    public async Task An_attack_also_reaches_players_who_are_offline()
    {
        await Garrison(Me, (SPEARS, 100));
        await Garrison(Them);
        Other.Dispose();
        await Send(Attack(TheirCity, (SPEARS, 100)));
        Clock.Advance(THERE);
        using var returned = new PlainPlayer(Server.Url, "device-2");
        await returned.Enter();
        var state = await returned.Ask<Resp.DynamicStartupData>("load/current");
        Assert.True(state.reportCount!.countUnread > 0);
        Assert.NotEqual(0, state.city!.city!.burningUntil);
    }

    /// <summary>
    /// Goes through the rules for shields in one story: a shielded target is refused at once, the
    /// sender's own shield needs a confirmation and is lost, and a shield raised during the march
    /// prevents the battle at the arrival.
    /// </summary>
    [Fact]
    public async Task Shields_protect_and_an_attack_ends_the_own_one()
    {
        await Garrison(Me, (SPEARS, 100));
        await Change(_ => Server.Get<CityBook>().Shield(Them, 600));
        await Refused(TARGET_SHIELDED, "march/send", Attack(TheirCity, (SPEARS, 100)));
        // A duration of 0 takes the target's shield away, so that only the sender's own shield
        // stands in the way of the next order.
        await Change(_ =>
        {
            Server.Get<CityBook>().Shield(Them, 0);
            Server.Get<CityBook>().Shield(Me, 600);
        });
        var order = Attack(TheirCity, (SPEARS, 100));
        await Refused(OWN_SHIELD_ACTIVE, "march/send", order);
        // The same order passes once the loss is confirmed, which shows that nothing else in it
        // caused the refusal.
        order.confirmedShieldLoss = true;
        await Send(order);
        Assert.True((await State()).city!.city!.shieldActiveUntil <= START);

        await Change(_ => Server.Get<CityBook>().Shield(Them, 600));            // raised while the army is on its way
        Clock.Advance(THERE);
        var army = Assert.Single((await State()).ownMarches);
        Assert.Equal((100, false), (army.army!.troops.Single().amount, army.march!.reachedDestination));         // nobody announces a battle
        Assert.Equal(0, (await TheirState()).city!.city!.burningUntil);
        Assert.Contains("no_fight_shielded", await NewestLetter());
    }

    /// <summary>
    /// The target moves while the army is on its way. The defender's warning has to vanish with the
    /// move, and at the planned time of arrival the army has to be marching home, with a letter
    /// that tells the sender why.
    /// </summary>
    [Fact]
    public async Task A_city_that_has_moved_is_no_longer_warned_and_the_army_goes_home()
    {
        await Garrison(Me, (SPEARS, 100));
        await Send(Attack(TheirCity, (SPEARS, 100)));
        Assert.Single((await TheirState()).incomingReports);
        await Change(_ => Server.Get<MapBook>().MoveCity(Them, Home with { X = Home.X + 11 }));
        Assert.Empty((await TheirState()).incomingReports);
        Clock.Advance(THERE);
        Assert.Equal(Shr.MarchType.MarchType_RETURNING_ARMY, Assert.Single((await State()).ownMarches).march!.marchType);
        Assert.Contains("no_fight_gone", await NewestLetter());
    }

    /// <summary>
    /// Besides the player's own city, the order names the id 77, which must not belong to any city
    /// of the test world.
    /// </summary>
    [Fact]
    public async Task Own_and_unknown_cities_are_no_targets()
    {
        await Refused(NOT_ALLOWED, "march/send", Attack((await State()).city!.city!.id, (SPEARS, 1)));
        await Refused(TARGET_GONE, "march/send", Attack(77, (SPEARS, 1)));
    }

    /// <summary>
    /// The bot has to lose just what the report says in troops, goods and power. After 3600 seconds
    /// its troops and goods must be exactly what they were before the attack.
    /// </summary>
    [Fact]
    public async Task A_city_of_a_bot_recovers_in_an_hour()
    {
        await Garrison(Me, (SPEARS, 10_000));
        var (bot, city) = await Server.Run(_ =>
        {
            // The lowest palace level in the sector gives the attack its best chance of bringing
            // loot. The sector must contain at least one bot, or the next line fails.
            var weak = Server.Get<BotRoster>().In(MapSector.Of(Home)).MinBy(bot => bot.PalaceLevel)!;
            return (weak, Server.Get<MapBook>().CityOf(weak.Id)!.Value.Id);
        });
        var before = await GarrisonOf(bot);
        // Raises the limit for a march by 10,000, so that an army of this size may leave at all.
        // It has to be in force before the order is sent.
        await Change(world => world.Table<Tarvenor.Server.Services.Modifiers.ModifierRow>().Add(Me, "test",
            new() { Target = Shr.ModifierTarget.ModifierTarget_MARCH_SIZE, Summand = 10_000, ExpiresAt = (long)START + 100_000 }));
        var march = await Send(Attack(city, (SPEARS, 10_000)));
        // The way to this bot is not the one that THERE stands for, so the time comes from the
        // march. Subtracting START is right only because the clock has not moved yet.
        Clock.Advance(march.march!.arrivalAt - START);

        var after = await GarrisonOf(bot);
        var battle = (await ReportOf(Player, ReportType_BATTLE_REPORT)).report!.battleReport!;
        Assert.Equal(after.Troops, battle.defender!.statistics.Sum(troops => troops.summary!.survivingAmount));
        Assert.Equal(before.Troops, battle.defender.statistics.Sum(troops => troops.summary!.initialAmount));
        Assert.Equal(before.Goods - after.Goods, battle.lootItem.Sum(reward => (long)reward.amount));
        Assert.Equal(before.Power - battle.defender.lostPower, after.Power, tolerance: 1);         // it grows
        Clock.Advance(3600);
        var recovered = await GarrisonOf(bot);
        Assert.Equal((before.Troops, before.Goods), (recovered.Troops, recovered.Goods));
        // Power has grown during the hour and cannot be compared exactly: 1,000 may have become
        // anything up to 1,100.
        Assert.InRange(recovered.Power, before.Power, before.Power * 1.1);
    }

    /// <summary>
    /// The garrison is measured while the raid is already under way, and after the battle just the
    /// fallen are missing from it. GarrisonOf therefore does not leave out troops that are
    /// marching.
    /// </summary>
    [Fact]
    public async Task A_beaten_raider_misses_his_troops_at_home()
    {
        await Server.Developer.Run(Me, "march/attack_me", ("seconds", 100));
        // The command has created the only march in the world, so its owner is the raider. Single
        // fails as soon as a second march exists.
        var raider = await Server.Run(world => Server.Get<BotRoster>().Find(world.Table<MarchRow>().All.Single().Owner)!);
        var before = await GarrisonOf(raider);
        await Garrison(Me, (SPEARS, 10_000));
        Clock.Advance(100);
        var raid = (await ReportOf(Player, ReportType_BATTLE_REPORT)).report!.battleReport!.attacker!.statistics;
        // Wounded raiders count as fallen here, because they are not among the survivors. The
        // check below makes sure that there is a loss to look for.
        int fallen = raid.Sum(troops => troops.summary!.initialAmount - troops.summary.survivingAmount);
        Assert.NotEqual(0, fallen);
        Assert.Equal(before.Troops - fallen, (await GarrisonOf(raider)).Troops);
        Clock.Advance(3600);
        Assert.Equal(before.Troops, (await GarrisonOf(raider)).Troops);
    }

    /// <summary>A full march of infantry, without siege engines, research and a guardian, attacks a neighbour of the same palace level.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(8, true)]
    [InlineData(17, false)]
    [InlineData(20, false)]
    public async Task Only_low_neighbours_fall_to_a_careless_attack(int level, bool falls)
    {
        // Brings the player to the level of the bot before LargestSize is asked how many soldiers
        // he may send.
        await SetLevel(Shr.BuildingType.BuildingType_PALACE, level);
        await Server.Step(push =>
        {
            var bot = Server.Get<BotRoster>().All.First(bot => bot.PalaceLevel == level);
            var city = Server.Get<Garrisons>().BookOf(bot.Id).Of(bot.Id);
            // The infantry gets the same tier as the first troop in the bot's garrison, so that
            // the result does not come from a lead in tiers.
            var infantry = TroopTable.All[0].IdOf(Server.Get<StaticDataBook>().Troop(city.Troops[0].Id).tier);
            var army = new Force(Me, [(infantry, Server.Get<ArmyRules>().LargestSize(Me, leader: null))], Guardian: null, Modifiers: [], FreeBeds: 0);
            Assert.Equal(falls, Server.Get<Battlefield>().Fight([army], [city], Home, push).Outcome.AttackerWon);
        });
    }

    /// <summary>
    /// Undead are added up across the kinds they have risen from, but not across owners. The 3 and
    /// 2 of owner 0 become one entry of 5, and the single one of owner 1 stays separate.
    /// </summary>
    [Fact]
    public async Task Undead_of_one_kind_are_listed_once_for_each_owner() => await Server.Step(_ =>
    {
        var side = Server.Get<SideReports>().Of([Risen(SPEARS, 3, owner: 0), Risen(RIDERS, 2, owner: 0), Risen(SPEARS, 1, owner: 1)], []);
        Assert.Equal([(0, 5), (1, 1)], side.zombiesCreated.Select(undead => (undead.troopOwnerIndex, undead.amount)));

        static TroopFate Risen(Shr.TroopId kind, int raised, int owner) => new(kind, Initial: 10, Raised: raised, Owner: owner);
    });

    /// <summary>
    /// Opens the book of garrisons anew for each call, so two calls can be compared to see what a
    /// battle took and what an hour gave back.
    /// </summary>
    Task<(int Troops, long Goods, long Power)> GarrisonOf(Bot bot) => Server.Run(_ =>
    {
        var book = Server.Get<Garrisons>().BookOf(bot.Id);
        return (book.Of(bot.Id).Troops.Sum(troops => troops.Amount), book.Plunder(bot.Id).Values.Sum(), Server.Get<BotRoster>().Info(bot).power);
    });

    /// <summary>Undead troops are included, and only killed ones are missing.</summary>
    static void AssertNobodyVanished(Shr.BattleValues side, int before, int after)
    {
        // If 10 of 100 soldiers are killed, 5 raised and 20 wounded, 90 must remain: the raised
        // ones have only changed their kind, and the wounded are still there.
        Assert.Equal(before, side.statistics.Sum(troops => troops.summary!.initialAmount));
        Assert.Equal(before - side.statistics.Sum(troops => troops.summary!.killedAmount), after);
        Assert.Equal(side.zombiesCreated.Sum(undead => undead.amount), side.statistics.Sum(troops => troops.summary!.raisedAmount));
    }
}
