/*
 * Builds a set of finished reports for the sample player, who is passed in as `me` and faces one
 * fixed enemy. `All` pairs each id and summary with a body, short bodies being written in place
 * and longer ones coming from methods of their own. `Of` then wraps the body and takes the
 * header's type and some figures from it, so that the two agree. The enemy, the places and the
 * gifts are static objects which many reports refer to, so whoever changed one of them would
 * change it in all those reports.
 */
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ReportType;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>One report of each main kind, the newest first. Their ids are those of their places here.</summary>
sealed class SampleReports(Shr.PlayerInfo me)
{
    /// <summary>
    /// The ids fall by one from 100 to 87 in the order in which `All` lists the reports. Nothing
    /// checks this, so a report added at the end should take 86, and one put in between means
    /// renumbering those after it.
    /// </summary>
    public const int HUNT = 100, GATHERING = 99, VICTORY = 98, DEFEAT = 97, SPIES = 96, CAUGHT = 95, TRADE = 94, GIFT = 93, CAPTURED = 92, EVENT = 91,
        RALLY = 90, BUILDING = 89, DUNGEON = 88, CONTEST = 87;

    /// <summary>
    /// `BEAST` is both the name in the header and the monster in the body of the hunt, and
    /// `GUARDIAN` serves captured, leading and spied guardians alike, so each pair stays in step.
    /// </summary>
    const string BEAST = "MONSTER_SIEGE_RHINO", GUARDIAN = "MONSTER_ELEMENTAL_FIRE_DRAGON";

    /// <summary>
    /// The one opponent in all reports that have one. Battles, spying, trade and the capture refer
    /// to this same object, and the headers take its name for their summary.
    /// </summary>
    static readonly Shr.PlayerInfo s_enemy = new()
    {
        id = 12,
        name = "Khalid",
        avatar = 7,
        power = 184_000,
        palaceLevel = 14,
        alliance = new() { id = 3, tag = "SET", name = "Red Dunes" },
        allianceRank = Shr.AllianceRank.AllianceRank_COUNCIL,
    };
    /// <summary>
    /// The player's side of each report: where the player's attacks and spies start, and where the
    /// enemy's arrive. `s_place` is the other end, and also stands for the beast's and the gold
    /// mine's position.
    /// </summary>
    public static readonly Shr.Coordinates Home = new() { x = 210, y = 96 };
    static readonly Shr.Coordinates s_place = new() { x = 118, y = 104 };
    /// <summary>
    /// The order matters, because some reports take just the start of this list. `Take(2)` in the
    /// contest gives gold and brick, and `Take(3)` in the lost battle gives the three resources
    /// without the speed-up item. A new entry belongs at the end unless those reports should change
    /// too.
    /// </summary>
    static readonly List<Resp.Reward> s_gifts =
        [Reward("GOLD", 4_120), Reward("BRICK", 9_800), Reward("FOOD", 12_350), new() { category = "ITEM", type = "ITEM_SPEEDUP_300", amount = 14 }];

    /// <summary>
    /// Each call builds all the reports anew, so a changed header or body does not turn up in the
    /// next call; the shared static objects are the exception.
    /// </summary>
    public IEnumerable<Resp.Report> All() =>
    [
        Of(HUNT, ReportSummary_MONSTER_BATTLE_CAUSED_DAMAGE_GOT_REWARD_KILLED_MONSTER, BEAST,
            new() { reportType = ReportType_MONSTER_BATTLE_REPORT, monsterBattleReport = Hunt() }),
        Of(GATHERING, ReportSummary_FARMING_ENDED_LOOT_CAPACITY_REACHED, "ResourceName_GOLD",
            new() { reportType = ReportType_FARMING_REPORT, farmingReport = Gathering() }),
        Of(VICTORY, ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE, s_enemy.name,
            new() { reportType = ReportType_BATTLE_REPORT, battleReport = Battle(isVictory: true) }),
        Of(DEFEAT, ReportSummary_FAILURE_DEFENDING_CITY_BY_DOMINANCE, s_enemy.name,
            new() { reportType = ReportType_BATTLE_REPORT, battleReport = Battle(isVictory: false) }),
        Of(SPIES, ReportSummary_SPY_SUCCESSFULLY_SPIED, s_enemy.name, new() { reportType = ReportType_SPY_REPORT, spyReport = Spies() }),
        Of(CAUGHT, ReportSummary_ENEMY_SPY_FAILED, s_enemy.name, new()
        {
            reportType = ReportType_SPY_DETECTED_REPORT,
            spyDetectedReport = new() { attackingPlayer = s_enemy, defendingPlayer = me, attackerCoordinates = s_place, defenderCoordinates = Home },
        }),
        Of(TRADE, ReportSummary_TRADE_RECEIVED, s_enemy.name, new()
        {
            reportType = ReportType_TRADE_REPORT,
            tradeReport = new() { sender = s_enemy, receiver = me, senderCoordinates = s_place, receiverCoordinates = Home,
                resources = [Item("BRICK", 2_000)] },
        }),
        Of(GIFT, ReportSummary_SAFETY_NET_REWARD_RECEIVED_CITY_BURNED, "",
            new() { reportType = ReportType_REWARD_REPORT, rewardReport = new() { reward = s_gifts } }),
        Of(CAPTURED, ReportSummary_OWN_GUARDIAN_CAPTURED, s_enemy.name, new()
        {
            reportType = ReportType_GUARDIAN_CAPTURED_REPORT,
            guardianReport = new() { owner = me, captor = s_enemy, ownerCoordinates = Home, captorCoordinates = s_place, guardian = [Guardian(me)] },
        }),
        Of(EVENT, ReportSummary_SCHEDULED_EVENT_STAGE_RANK_REWARD, "EVENT_RIVER_GAMES", new()
        {
            reportType = ReportType_SCHEDULED_EVENT_REPORT,
            scheduledEventReport = new() { eventId = "EVENT_RIVER_GAMES", stageId = "STAGE_GROWTH", points = 4_200, rank = 12, league = 2, rewards = s_gifts },
        }),
        Of(RALLY, ReportSummary_RALLY_CANCELLED_EXPIRED, s_enemy.name, new() { reportType = ReportType_RALLY_CANCEL_REPORT, rallyCancelledReport = new() }),
        Of(BUILDING, ReportSummary_ALLIANCE_BUILDING_DESTROYED_RESOURCE_GROUND, "GOLD_MINE", new()
        {
            reportType = ReportType_ALLIANCE_BUILDING_REPORT,
            allianceBuildingReport = new()
            {
                buildingInfo = new() { type = Shr.AllianceBuildingType.AllianceBuildingType_GOLD_MINE, level = 2, coordinates = s_place },
                buildingDemolishedInfo =
                    new() { demolisher = s_enemy, demolisherCoordinates = s_place, resourceGroundInfo = new() { wastedResourceAmount = 5_200 } },
                troops = [new() { troopId = TroopId_TROOP_T1_DAMAGER, amount = 35 }],
            },
        }),
        Of(DUNGEON, ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE, "DUNGEON",
            new() { reportType = ReportType_BATTLE_REPORT, battleReport = Dungeon() }),
        Of(CONTEST, ReportSummary_GAME_EVENT_MILESTONE_ACHIEVED, "HUNT_BEASTS_3", new()
        {
            reportType = ReportType_GAME_EVENT_REPORT,
            gameEventReport = new()
            {
                eventId = "HUNT_BEASTS_3",
                type = Resp.GameEventType.GameEventType_SOLO,
                scheduleType = Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_DAILY,
                accomplishedMilestoneIndex = 1,
                points = 6_100,
                rewards = [.. s_gifts.Take(2)],
            },
        }),
    ];

    /// <summary>
    /// Copies the type from the body, so header and body cannot disagree about it; the summary is
    /// not checked and has to suit the body. A body without a monster battle gives false for the
    /// shrine, and one without farming gives 0 gathered, since `?.` skips the rest of the chain.
    /// With farming, the first item counts: the gathering report's 4,800 gold gives 4,800. An empty
    /// item list would throw here.
    /// </summary>
    static Resp.Report Of(long id, Shr.ReportSummary summary, string name, Shr.Report body) => new()
    {
        header = new()
        {
            id = id,
            reportType = body.reportType,
            summary = summary,
            summaryData = new()
            {
                name = name,
                coordinates = s_place,
                shrineSpawned = body.monsterBattleReport?.shrineSpawned ?? false,
                gathered = body.farmingReport?.item[0].amount ?? 0,
            },
        },
        report = body,
    };

    /// <summary>
    /// Takes the bare resource name, as in "GOLD", and tells resources from items by the category.
    /// </summary>
    static Resp.Reward Reward(string resource, long amount) => new() { category = "RESOURCE", type = resource, amount = amount };
    /// <summary>
    /// Unlike a reward, a resource item carries the enum's full name, so "GOLD" becomes
    /// "ResourceName_GOLD" here. Callers pass the short form to both methods.
    /// </summary>
    static Shr.ResourceItem Item(string resource, long amount) => new() { resourceName = $"ResourceName_{resource}", amount = amount };

    /// <summary>
    /// A new object for each call, since the owner differs between reports, while id, kind and
    /// levels stay the same for either side.
    /// </summary>
    static Resp.Guardian Guardian(Shr.PlayerInfo owner) => new() { id = 1, guardianId = GUARDIAN, level = 8, evolutionLevel = 2, owner = owner };

    static Shr.GuardianValues Leader(Shr.PlayerInfo owner) => new() { guardian = Guardian(owner), xpGained = 240 };

    /// <summary>
    /// The survivors are worked out from the other three: 900 sent, 240 injured and 510 killed
    /// leave 150. Injured and killed together must not exceed the number sent, or the result is
    /// negative. `owner` is an index into the battle's `troopOwners`.
    /// </summary>
    static Shr.BattleStatistics Troops(Shr.TroopId id, int sent, int injured, int killed, int owner) => new()
    {
        troopId = id,
        troopOwnerIndex = owner,
        summary = new() { initialAmount = sent, injuredAmount = injured, killedAmount = killed, survivingAmount = sent - injured - killed },
    };

    static Shr.Modifier Bonus(Shr.ModifierTarget target, float factor) =>
        new() { source = Shr.ModifierSource.ModifierSource_DIVINE_POWER, appliesTo = target, value = new() { factor = factor } };

    /// <summary>
    /// Health 0 fits the summary in `All`, which says that the monster was killed. `Of` reads
    /// `shrineSpawned` from here for the header. No troops were killed, so of 800 sent and 12
    /// injured, 788 survive.
    /// </summary>
    Shr.MonsterBattleReport Hunt() => new()
    {
        attackedMonster = new() { monsterIdentifier = BEAST, level = 6, healthPercentage = 0, coordinates = s_place },
        causedDamage = 45,
        lootItem = s_gifts,
        origin = Home,
        shrineSpawned = true,
        spawnedShrineLevel = 2,
        attacker = new()
        {
            statistics = [Troops(TroopId_TROOP_T2_DAMAGER, 800, 12, 0, 0), Troops(TroopId_TROOP_T1_RANGED, 1_600, 74, 0, 0)],
            guardians = [Leader(me)],
            lostPower = 860,
        },
    };

    /// <summary>
    /// The first entry of `item` is the amount that `Of` shows as gathered, so the list needs at
    /// least one.
    /// </summary>
    Shr.FarmingReport Gathering() =>
        new() { item = [Item("GOLD", 4_800)], itemRemaining = [Item("GOLD", 620)], farmingGroundLevel = 4, guardians = [Leader(me)] };

    /// <summary>
    /// The attacker wins in both cases; `isVictory` decides who that is. If true, the player
    /// attacks the enemy's city at `s_place`, otherwise the enemy attacks the player's at `Home`.
    /// This is why the phases, losses and points below need no second version: 71 points go to the
    /// attacker and 29 to the defender either way.
    /// </summary>
    Shr.BattleReport Battle(bool isVictory)
    {
        // Everything that depends on a side uses these two names, apart from `enemy`, which is the
        // opponent from the player's point of view and does not swap.
        var (attacker, defender) = isVictory ? (me, s_enemy) : (s_enemy, me);
        // `troopOwners` lists the attacker first, so the attacker's troops carry index 0 and the
        // defender's index 1; reordering the owners would give the troops to the wrong side.
        return new()
        {
            enemy = s_enemy,
            leadingAttacker = attacker,
            leadingDefender = defender,
            troopOwners = [attacker, defender],
            attackerCity = isVictory ? Home : s_place,
            defenderCity = isVictory ? s_place : Home,
            battleGround = isVictory ? s_place : Home,
            lootItem = isVictory ? s_gifts : [.. s_gifts.Take(3)],
            battlePhaseResults =
            [
                new() { type = Shr.BattlePhaseType.BattlePhaseType_SIEGE, attackerWon = true },
                new() { type = Shr.BattlePhaseType.BattlePhaseType_MAIN, attackerWon = true },
            ],
            attacker = new()
            {
                statistics = [Troops(TroopId_TROOP_T2_DAMAGER, 1_400, 60, 12, 0), Troops(TroopId_TROOP_T2_RANGED, 700, 10, 2, 0),
                    Troops(TroopId_TROOP_T1_SIEGE, 300, 2, 0, 0)],
                guardians = [Leader(attacker)],
                modifiers = [Bonus(Shr.ModifierTarget.ModifierTarget_TROOP_FIELD_DAMAGE, 0.2f),
                    Bonus(Shr.ModifierTarget.ModifierTarget_FIRE_PROTECTION, 0.25f)],
                damageValues = [new() { type = Shr.DamageType.DamageType_FIRE, value = 18_400 }],
                lostPower = 3_260,
                victoryPoints = 71,
            },
            defender = new()
            {
                statistics =
                [
                    Troops(TroopId_TROOP_T2_DAMAGER, 900, 240, 510, 1), Troops(TroopId_TROOP_T1_RANGED, 760, 90, 240, 1),
                    Troops(TroopId_FORTIFICATION_T1_DAMAGER, 200, 0, 124, 1),
                ],
                modifiers = [Bonus(Shr.ModifierTarget.ModifierTarget_TROOP_FIELD_DAMAGE, 0.1f)],
                protectionValues = [new() { type = Shr.DamageType.DamageType_FIRE, value = 2_100 }],
                lostPower = 48_900,
                victoryPoints = 29,
            },
        };
    }

    /// <summary>
    /// A won battle in which a dungeon army takes the place of the enemy player.
    /// </summary>
    Shr.BattleReport Dungeon()
    {
        // `Battle` returns a new report each time, so the changes below do not reach the one
        // listed as `VICTORY`. Clearing the fields leaves the shared enemy object itself as it
        // was.
        var report = Battle(isVictory: true);
        (report.enemy, report.leadingDefender, report.troopOwners) = (null, null, [me]);
        // With `enemy` and `leadingDefender` null, this is where the report says who was fought.
        report.dungeonApostateInfo = new() { id = 1, level = 3, armyIcon = "apostate_2", armyName = "APOSTATE_GENERAL" };
        return report;
    }

    /// <summary>
    /// The figures agree with the defender in `Battle`: 900 and 760 troops and 200 fortifications,
    /// so change them together. The guardian has the same kind and levels as in `Guardian`, but
    /// this message names its fields differently and is filled in by hand.
    /// </summary>
    Shr.SpyReport Spies() => new()
    {
        wasSuccessful = true,
        defendingPlayer = s_enemy,
        attackerCoordinates = Home,
        defenderCoordinates = s_place,
        resources = new() { tolerance = 0.2f, item = [Item("GOLD", 12_400), Item("BRICK", 9_870), Item("FOOD", 31_050)] },
        troops = new()
        {
            tolerance = 0.2f,
            troops = [new() { troopId = TroopId_TROOP_T2_DAMAGER, amount = 900 }, new() { troopId = TroopId_TROOP_T1_RANGED, amount = 760 }],
        },
        fortifications = new() { tolerance = 0.2f, totalAmount = 200 },
        guardians = new() { guardians = [new() { name = GUARDIAN, level = 8, evolution = 2, owner = s_enemy }] },
    };
}
