/*
 * Checks the balance of the game's tables by computing battles directly, mostly without marches or
 * a moving clock. Grow brings the player to a level, Army builds his march, Neighbours supplies
 * bots of the same level, and Price turns losses into goods that can be set against loot or gold.
 * The tests walk through the levels and assert ranges, so a change of troops, research, bots or
 * events can make them fail. Levels have to rise within a test, because Grow never takes back
 * research from a higher level.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Buildings;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using Tarvenor.Server.Services.Raids;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.Services.Research;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.GameEventTriggerActionType;

namespace Tarvenor.Server.Tests.Services.Battles;

/// <summary>Plays the battles of a player whose city, research and guardian grow from level to level, and compares what they bring and cost.</summary>
public sealed class FairnessTests : BattleTest
{
    const int FIRST_LEVEL = 5, FIRST_RAIDED_LEVEL = 6, BATTLES = 8, FIRST_APOSTATE_OF_HIGHEST_TIER = 10, HIGHEST_APOSTATE = 12;
    /// <summary>
    /// The part of its levels that each unlocked power has reached: a power with 10 levels stands
    /// at 8.
    /// </summary>
    const double RESEARCHED = 0.8;

    /// <summary>The shares of siege engines and carriers in the armies that the player tries. The rest is infantry.</summary>
    static readonly (double Siege, double Carriers)[] s_armies = [(0, 0), (0, 0.3), (0, 0.6), (0.2, 0), (0.2, 0.3), (0.4, 0)];
    /// <summary>
    /// Parts of a full march, from hopeless to complete, so that a level yields defeats as well as
    /// victories.
    /// </summary>
    static readonly double[] s_sizes = [0.1, 0.3, 0.5, 0.7, 1];

    /// <summary>Each level has an army that wins and pays, and carriers belong to most of them.</summary>
    [Fact]
    public async Task A_victory_over_an_equal_pays_for_its_losses()
    {
        var carriers = new List<double>();
        for (int level = FIRST_LEVEL; level <= BuildingTable.HIGHEST_LEVEL; level++)
        {
            await Grow(level);
            // Each mixture fights the same neighbours, and the one with the best average gain
            // counts. A defeat brings no loot but keeps its losses, so a mixture that often fails
            // ranks low.
            var (loot, losses, army) = await Server.Run(_ => s_armies.Select(army =>
            {
                var fights = Neighbours(level).Select(bot => Attack(bot, army.Siege, army.Carriers)).ToArray();
                return (Loot: fights.Average(fight => fight.Loot), Losses: fights.Average(fight => fight.Losses), army);
            }).MaxBy(result => result.Loot - result.Losses));
            Assert.True(loot > losses, $"Level {level}: loot {loot:N0}, losses {losses:N0}");
            carriers.Add(army.Carriers);
        }
        // More than half of the levels must prefer an army with carriers. With 16 levels, at least
        // nine would be needed.
        Assert.True(carriers.Count(share => share > 0) > carriers.Count / 2, string.Join(' ', carriers));
    }

    /// <summary>Half a march has stayed at home.</summary>
    [Fact]
    public async Task Raiders_bring_no_more_than_they_have_and_are_still_a_threat()
    {
        for (int level = FIRST_RAIDED_LEVEL; level <= BuildingTable.HIGHEST_LEVEL; level++)
        {
            await Grow(level);
            // Two quarters of a full march defend the city. The garrison is set again for each
            // level, since size and best tier change with it.
            await Garrison(Me, [.. (await Server.Run(_ => Army(level, ("DAMAGER", 0.25), ("RANGED", 0.25)))).Troops]);
            double lost = await Server.Run(_ => Enumerable.Range(0, BATTLES).Average(_ => Raid()));
            // Below 5% the raiders would be harmless, and above 35% they would ruin an equal
            // player.
            Assert.True(lost is > 0.05 and < 0.35, $"Level {level}: {lost:P0} of the garrison falls");
        }
    }

    /// <summary>Returns the part of the garrison that falls.</summary>
    double Raid()
    {
        var raid = Server.Get<RaidParty>().SetOut(Me, Shr.MarchType.MarchType_PLUNDER);
        // A raid must have at least one soldier and may not be larger than the whole army of the
        // bot that sends it.
        Assert.InRange(raid.Troops.Sum(troops => troops.Ready), 1, BotArmies.SizeOf(Server.Get<BotRoster>().Find(raid.Owner)!));
        var city = Server.Get<Garrisons>().BookOf(Me).Of(Me);
        var fates = Server.Get<Battlefield>().Fight([Server.Get<MarchForces>().Of(raid)], [city], Home, new()).Outcome.Defender.Troops;
        // Setting out has entered the march in the book. It is taken out again, so that raids do
        // not pile up from one round to the next.
        Server.Get<MarchBook>().Remove(raid);
        // The wounded count as fallen: if 850 of 1,000 defenders survive unhurt, the result is
        // 0.15. The cast avoids an integer division, which would give 0.
        return fates.Sum(fate => fate.Initial - fate.Surviving) / (double)fates.Sum(fate => fate.Initial);
    }

    /// <summary>A guardian of the palace's level needs some victories over equals for the next one.</summary>
    [Fact]
    public async Task Guardians_grow_with_victories_and_learn_less_from_defeats()
    {
        for (int level = FIRST_LEVEL; level <= BuildingTable.HIGHEST_LEVEL; level++)
        {
            await Grow(level);
            // Groups the experience by victory and defeat. ToLookup plays all fights at once,
            // while the code still runs inside the server.
            var fights = await Server.Run(_ => Neighbours(level).SelectMany(bot => s_sizes.Select(size => Fight(bot, siege: 0.3 * size, rest: 0.7 * size)))
                .ToLookup(fight => fight.Outcome.AttackerWon, fight => fight.Attacker.Guardians[0].xpGained));
            double needed = Server.Get<StaticDataBook>().Data.guardian[0].stats[level].xpPerLevel;
            // Average and Max throw on an empty group, so each level needs at least one victory
            // and one defeat. The best defeat is compared, not the usual one.
            double victory = fights[true].Average(), defeat = fights[false].Max();
            // If the next level needs 3,000 points and a victory brings 1,000, three victories are
            // enough, and no defeat may bring 500.
            Assert.True(needed / victory is > 1.5 and < 4 && defeat < victory / 2, $"Level {level}: {needed:N0}, victory {victory:N0}, defeat {defeat:N0}");
        }
    }

    /// <summary>One deed never fills an event, and a hundred do. Shrines are an exception, because a player rarely finds one.</summary>
    [Fact]
    public async Task The_last_milestone_of_an_event_takes_some_work_at_any_level()
    {
        var data = Server.Get<StaticDataBook>().Data;
        for (int level = 1; level <= BuildingTable.HIGHEST_LEVEL; level++)
        {
            await Grow(level);
            var worth = await Server.Run(_ => Deeds(level, data));
            int league = EventChapter.LeagueOf(level);
            // Leagues count from 1 and the list from 0. The last milestone is the dearest one to
            // reach, and only the first action of a stage is examined.
            var stages = data.scheduledEventStages
                .Select(stage => (Id: stage.stageId, Action: stage.triggerActions[0], Points: (long)stage.leagues[league - 1].milestones[^1].neededPoints));
            var contests = data.events.Where(contest => contest.id.EndsWith($"_{Brackets.Of(level)}", StringComparison.Ordinal))
                .Select(contest => (Id: contest.id, Action: EventChapter.ActionOf(contest.id), Points: contest.milestones[^1].requiredPoints));
            // An action that Deeds does not list fails with a missing key, so a new kind of event
            // needs an entry there.
            foreach (var (id, action, points) in stages.Concat(contests).Where(each => each.Action != GameEventTriggerActionType_COLLECT_FROM_SHRINE))
                Assert.True(points / worth[action] is > 1 and < 100, $"Level {level}, {id}: {points:N0} points, of which a deed earns {worth[action]:N0}");
        }
    }

    /// <summary>Returns the points for a construction, a victory over an equal, an hour in the barracks, and so on.</summary>
    Dictionary<Resp.GameEventTriggerActionType, double> Deeds(int level, Resp.StaticStartupData data)
    {
        var points = data.scheduledEventPointsData!;
        var infantry = Server.Get<StaticDataBook>().Troop(Best("DAMAGER", level));
        int size = Server.Get<ArmyRules>().LargestSize(Me, leader: null);
        // Two palace levels share one level of grounds: 1 and 2 use level 1, 19 and 20 use level
        // 10.
        double ground = data.farmingGrounds.Find(ground => ground.level == (level + 1) / 2)!.amount;
        // The production time is in milliseconds. At 60,000 for a soldier, an hour gives 60
        // soldiers, each worth the points of his type and tier.
        double training = Worth(points.troopTrainPoints, infantry) * 3_600_000.0 / infantry.productionTime;
        // Carriers are replaced by infantry, since only kills matter here: the mixture (0.2, 0.3)
        // fights with 0.2 siege engines and 0.8 infantry.
        var victories = Neighbours(level).SelectMany(bot => s_armies.Select(army => Fight(bot, army.Siege, 1 - army.Siege)))
            .Where(fight => fight.Outcome.AttackerWon).Select(fight => fight.Outcome.Defender.Troops);
        // The monster is the last in the list whose needed power a full march of infantry reaches,
        // which relies on rising levels. Gathering is limited by what the march can carry or by
        // what the ground holds, whichever is less.
        return new()
        {
            [GameEventTriggerActionType_BUILD] = points.economyPoints[0].points,
            [GameEventTriggerActionType_RESEARCH] = points.economyPoints[0].points,
            [GameEventTriggerActionType_KILL_MONSTER] =
                points.huntPoints.FindLast(row => data.monsterAttackNeededPower[row.monsterLevel - 1].power <= size * infantry.power)!.points,
            [GameEventTriggerActionType_TRAIN_TROOPS] = training,
            [GameEventTriggerActionType_TRAIN_FORTIFICATIONS] = training,
            [GameEventTriggerActionType_COLLECT_FROM_FARMING_GROUND] = Math.Min(size * infantry.loot, ground),
            [GameEventTriggerActionType_KILL_ENEMY_TROOPS] = victories.Average(enemies => enemies.Sum(
                fate => (double)(fate.Initial - fate.Surviving) * Worth(points.troopKillPoints, Server.Get<StaticDataBook>().Troop(fate.Troop)))),
        };

        static int Worth(List<Resp.TroopPointData> rows, Resp.TroopData troop) =>
            rows.Find(row => row.troopType == troop.troopType && row.tier == troop.tier)!.points;
    }

    /// <summary>The leader has the best allies of his own level and below. Where enemies of the highest tier live, his part of the gold
    /// pays for his losses.</summary>
    [Fact]
    public async Task A_full_rally_can_beat_any_apostate_and_earns_by_the_highest()
    {
        for (int level = 1; level <= HIGHEST_APOSTATE; level++)
        {
            // Apostates of level 1 and 2 meet a palace of level 5, level 3 meets 6, and so on up
            // to the highest palace.
            int palace = Math.Clamp(2 * level, FIRST_LEVEL, BuildingTable.HIGHEST_LEVEL);
            await Grow(palace);
            var victories = await Server.Run(_ => Enumerable.Range(0, DungeonRules.CharacterCount)
                .Select(character => Rally(palace, new() { Character = character, Level = level })).Where(rally => rally.HasWon).ToArray());
            // Must come before the averages: it guarantees at least one victory, and an average of
            // none would throw.
            Assert.True(victories.Length > DungeonRules.CharacterCount / 2, $"Level {level}: {victories.Length} victories");
            double gold = victories.Average(rally => rally.Gold), losses = victories.Average(rally => rally.Losses);
            // Below level 10 winning is enough. From there on the leader's gold has to exceed his
            // losses, averaged over the victories only.
            Assert.True(level < FIRST_APOSTATE_OF_HIGHEST_TIER || gold > losses, $"Level {level}: gold {gold:N0}, losses {losses:N0}");
        }
    }

    /// <summary>Returns the leader's part of the gold, and what his losses cost.</summary>
    (bool HasWon, double Gold, double Losses) Rally(int palace, Apostate apostate)
    {
        // The dungeon exists only for this call and is never put on the map. It lets DungeonRules
        // work out the troops and rewards of a single apostate.
        var enemy = DungeonRules.Info(new() { Kind = MapThingKind.Dungeon, Apostates = [apostate] }).apostates[0];
        var allies = Server.Get<BotRoster>().All.Where(bot => bot.PalaceLevel <= palace).OrderByDescending(bot => bot.PalaceLevel)
            .Take(Server.Get<StaticDataBook>().Data.maximumRallyParticipants)
            .Select(bot => new Force(bot.Id, [.. BotArmies.Army(bot, BotArmies.SizeOf(bot))], Guardian: null, Modifiers: [], FreeBeds: int.MaxValue));
        var inhabitants = new Force(
            Owner: 0, [.. enemy.army!.troops.Select(troop => (troop.troopId, troop.amount))], Guardian: null, Modifiers: [], FreeBeds: 0);
        // The leader's army has to come first, because his share and his losses are looked up by
        // the index 0 below.
        var fight = Server.Get<Battlefield>().Fight([Army(palace, ("DAMAGER", 0.5), ("RANGED", 0.5)), .. allies], [inhabitants], Home, new());
        double share = Server.Get<Spoils>().ShareOf(0, fight.Outcome.Attacker, fight.Attacker);
        return (fight.Outcome.AttackerWon, share * enemy.rewards[0].amount, fight.Outcome.Attacker.Of(0).Sum(Price));
    }

    /// <summary>
    /// The garrison is read anew for each fight, so one fight does not start with the losses of
    /// another.
    /// </summary>
    Fight Fight(Bot bot, double siege, double rest, double carriers = 0) => Server.Get<Battlefield>().Fight(
        [Army(bot.PalaceLevel, ("DAMAGER", rest), ("SIEGE", siege), ("PLUNDERER", carriers))],
        [Server.Get<Garrisons>().BookOf(bot.Id).Of(bot.Id)], Home, new());

    (double Loot, double Losses) Attack(Bot bot, double siege, double carriers)
    {
        var city = Server.Get<Garrisons>().BookOf(bot.Id);
        // Infantry fills what the other kinds leave: 0.2 siege engines and 0.3 carriers leave 0.5.
        var outcome = Fight(bot, siege, 1 - siege - carriers, carriers).Outcome;
        var survivors = outcome.Attacker.Troops.Select(fate => new MarchTroop { Id = fate.Troop, Ready = fate.Surviving });
        // Capacity expects a march, so the survivors are put into a temporary one that never
        // enters the table.
        long load = Server.Get<ArmyRules>().Capacity(new() { Owner = Me, Troops = [.. survivors] });
        // The loot is limited by what the survivors can carry and by what the city has to give.
        // The losses count after a defeat too.
        return (outcome.AttackerWon ? Math.Min(load, city.Plunder(bot.Id).Values.Sum()) : 0, outcome.Attacker.Troops.Sum(Price));
    }

    /// <summary>What it costs to train the dead and to heal the wounded.</summary>
    double Price(Rules.Battles.TroopFate fate)
    {
        var troop = Server.Get<StaticDataBook>().Troop(fate.Troop);
        // With 10 killed, 5 raised and 20 wounded, a price of 100 and healing for 30, the result
        // is 15 * 100 + 20 * 30 = 2,100. Raised soldiers are lost to their kind and have to be
        // trained again.
        return (double)(fate.Killed + fate.Raised) * troop.cost.Sum(cost => cost.amount) + (double)fate.Injured * troop.healingCost.Sum(cost => cost.amount);
    }

    /// <summary>
    /// At most eight bots, always the first ones of the roster. A level without bots would make the
    /// averages of the callers throw.
    /// </summary>
    IEnumerable<Bot> Neighbours(int level) => Server.Get<BotRoster>().All.Where(bot => bot.PalaceLevel == level).Take(BATTLES);

    /// <summary>A full march with a siege guardian.</summary>
    Force Army(int level, params (string Kind, double Share)[] parts)
    {
        var guardian = new GuardianRow { Owner = Me, Key = "MONSTER_SIEGE_MONKEY", Level = level, Evolution = level / 4 };
        int size = Server.Get<ArmyRules>().LargestSize(Me, guardian);
        // The cast cuts off fractions: a quarter of 1,005 soldiers is 251. The modifiers bring in
        // what Grow has researched, and there is a bed for each soldier of a full march.
        return new(
            Me, [.. parts.Select(part => (Best(part.Kind, level), (int)(size * part.Share)))], guardian, Server.Get<BattleBonuses>().Of(Me), FreeBeds: size);
    }

    /// <summary>The highest tier that the temple of war unlocks at the level.</summary>
    static Shr.TroopId Best(string kind, int level)
    {
        // The doubled braces leave a literal {0} in the name, because the tables keep this
        // placeholder for the tier.
        string name = $"TROOP_T{{0}}_{kind}";
        int unlocked = PowerTable.Trees[Shr.DivinePowerGroup.DivinePowerGroup_WARFARE].Count(power => power.Kind.Unlocks == name && power.UnlockedAt <= level);
        // The first tier needs no power, so two unlocked powers lead to tier 3.
        return TroopTable.All.Single(troop => troop.Name == name).IdOf(1 + unlocked);
    }

    Task Grow(int level) => Change(world =>
    {
        var buildings = world.Table<BuildingRow>();
        // Sets all existing buildings to the same level but adds none. The copy keeps the loop
        // independent of the edits.
        foreach (var building in buildings.Of(Me).ToArray()) buildings.Edit(building).Level = level;
        foreach (var group in new[] { Shr.DivinePowerGroup.DivinePowerGroup_WARFARE, Shr.DivinePowerGroup.DivinePowerGroup_PROTECTION })
            foreach (var power in PowerTable.Trees[group].Where(power => power.UnlockedAt <= level))
                Server.Get<ResearchWork>().SetLevel(Me, power.Id, (int)Math.Round(power.Kind.Levels * RESEARCHED));
    });
}
