/*
 * Fills the static data for two kinds of events and answers questions about them. The contests of
 * the timetable exist once per family and bracket, and Day spreads them over each weekday; the
 * scheduled events have stages whose milestones and prizes depend on the league. Needed scales the
 * milestones of both kinds by palace level. Ids, list positions and the family table are linked:
 * On finds a schedule by its position, and ActionOf finds a family by the start of an event id.
 */
using System.Globalization;
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Response.GameEventTriggerActionType;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The events: the weekly timetable of contests, and the scheduled events with several stages.</summary>
static class EventChapter
{
    public const int LEAGUES = 5;
    /// <summary>
    /// Five leagues of four levels cover palace levels 1 to 20; LeagueOf puts higher levels into
    /// the last league.
    /// </summary>
    const int DAYS = 7, MILESTONES = 3, HOURS = 24, LEVELS_PER_LEAGUE = 4;

    /// <summary>Clients select the texts of an event by the start of its id. The last milestone's prize cannot be found elsewhere;
    /// {0} is the bracket.</summary>
    static readonly (string Id, Resp.GameEventTriggerActionType Action, string Prize)[] s_families =
    [
        ("UNDER_CONSTRUCTION", GameEventTriggerActionType_BUILD, "ITEM_CHEST_SPEEDUPS"),
        ("HUNT_BEASTS", GameEventTriggerActionType_KILL_MONSTER, "ITEM_CHEST_RANDOM_SUMMONGUARDIAN_ANY"),
        ("MILITARY_MIGHT", GameEventTriggerActionType_TRAIN_TROOPS, "ITEM_TROOPS_T{0}_100"),
        ("PLUNDERING_PROSPERITY", GameEventTriggerActionType_COLLECT_FROM_FARMING_GROUND, "ITEM_CHEST_RESOURCES"),
        ("DIVINE_ASSISTANCE", GameEventTriggerActionType_RESEARCH, "ITEM_CHEST_BOOSTS"),
        ("FORTIFY", GameEventTriggerActionType_TRAIN_FORTIFICATIONS, "ITEM_FORTIFICATIONS_T{0}_50"),
        ("OFFENSIVE_FURY", GameEventTriggerActionType_KILL_ENEMY_TROOPS, "ITEM_CHEST_BOOSTS"),
        ("WORSHIP_AT_SHRINES", GameEventTriggerActionType_COLLECT_FROM_SHRINE, "ITEM_CHEST_RANDOM_SUMMONGUARDIAN_ANY"),
    ];

    /// <summary>The milestones reward material for one type of guardian. Some of it is not found on the map.</summary>
    static readonly (string Id, string Guardians, Resp.GameEventTriggerActionType[] Actions)[] s_stages =
    [
        ("STAGE_GROWTH", "HEALER", [GameEventTriggerActionType_BUILD, GameEventTriggerActionType_RESEARCH]),
        ("STAGE_HARVEST", "ELEMENTAL", [GameEventTriggerActionType_COLLECT_FROM_FARMING_GROUND, GameEventTriggerActionType_COLLECT_FROM_SHRINE]),
        ("STAGE_TRAINING", "SIEGE", [GameEventTriggerActionType_TRAIN_TROOPS, GameEventTriggerActionType_TRAIN_FORTIFICATIONS]),
        ("STAGE_HUNT", "ASSASSIN", [GameEventTriggerActionType_KILL_MONSTER, GameEventTriggerActionType_MONSTER_MATERIAL_LOOT_FROM_MONSTER_ATTACK]),
        ("STAGE_BATTLE", "UNDERWORLD", [GameEventTriggerActionType_KILL_ENEMY_TROOPS]),
    ];

    /// <summary>How much more points a day's work earns with each palace level. Milestones grow as fast. Constructions and research take ever longer, so there
    /// are fewer of them.</summary>
    static readonly Dictionary<Resp.GameEventTriggerActionType, double> s_growth = new()
    {
        [GameEventTriggerActionType_BUILD] = 0.85,
        [GameEventTriggerActionType_RESEARCH] = 0.85,
        [GameEventTriggerActionType_KILL_MONSTER] = 1.1,
        [GameEventTriggerActionType_TRAIN_TROOPS] = 1.18,
        [GameEventTriggerActionType_TRAIN_FORTIFICATIONS] = 1.18,
        [GameEventTriggerActionType_COLLECT_FROM_FARMING_GROUND] = 1.25,
        [GameEventTriggerActionType_COLLECT_FROM_SHRINE] = 1.35,
        [GameEventTriggerActionType_KILL_ENEMY_TROOPS] = 1.42,
    };

    /// <summary>
    /// The ranges must join without gaps, and their order sets the prize: Ranks multiplies by the
    /// number of ranges from this one to the end.
    /// </summary>
    static readonly (int From, int To)[] s_ranks = [(1, 1), (2, 3), (4, 10), (11, 50)];

    public static void Write(Resp.StaticStartupData data)
    {
        var brackets = Enumerable.Range(1, Brackets.COUNT).ToArray();
        data.eventBracketDefinitions.AddRange(Enumerable.Range(1, BuildingTable.HIGHEST_LEVEL)
            .Select(l => new Resp.GameEventPalaceLevelBracketDefinition { palaceLevel = l, bracket = Brackets.Of(l) }));
        // Each family is created once per bracket, which makes 8 * 4 = 32 events. Format puts the
        // bracket into the prize, so ITEM_TROOPS_T{0}_100 becomes ITEM_TROOPS_T2_100 in bracket 2;
        // prizes without a placeholder stay as they are.
        data.events.AddRange(brackets.SelectMany(b => s_families.Select(f => Event(f.Id, string.Format(CultureInfo.InvariantCulture, f.Prize, b), b))));
        // Brackets and days must be added in ascending order, because On reads them by position,
        // with bracket 1 at index 0.
        data.eventSchedule = new()
        {
            bracketSchedules =
            [
                .. brackets.Select(b =>
                    new Resp.GameEventScheduleBracket { bracket = b, daySchedule = [.. Enumerable.Range(1, DAYS).Select(day => Day(b, day))] }),
            ],
        };
        // The ranks of a whole event are worth four times those of a single stage, which are
        // created with a worth of 1 below.
        data.scheduledEvents.AddRange(new[] { "EVENT_RIVER_GAMES", "EVENT_FLOOD_FESTIVAL", "EVENT_CROWN_TRIALS" }.Select(id => new Resp.ScheduledEventData
        {
            eventId = id,
            leagues = [.. Enumerable.Range(1, LEAGUES).Select(l => new Resp.ScheduledEventGlobalLeagueData { league = l, ranks = Ranks(l, 4) })],
        }));
        // A stage's milestones are scaled by its first action, so that action needs an entry in
        // s_growth. The loot action of STAGE_HUNT has none and can therefore only stand behind
        // another one.
        data.scheduledEventStages.AddRange(s_stages.Select(s => new Resp.ScheduledEventStageData
        {
            stageId = s.Id,
            triggerActions = [.. s.Actions],
            leagues =
            [
                .. Enumerable.Range(1, LEAGUES)
                    .Select(l => new Resp.ScheduledEventStageLeagueData
                    {
                        league = l,
                        milestones = Milestones(s.Guardians, s.Actions[0], l),
                        ranks = Ranks(l, 1),
                    }),
            ],
        }));
        data.scheduledEventPointsData = Points();
    }

    /// <summary>Players compete with others of similar palace levels. Returns a one-based index.</summary>
    public static int LeagueOf(int palaceLevel) => Math.Clamp((palaceLevel - 1) / LEVELS_PER_LEAGUE + 1, 1, LEAGUES);

    /// <summary>Returns the action that earns points in a contest of the timetable.</summary>
    public static Resp.GameEventTriggerActionType ActionOf(string eventId) =>
        Array.Find(s_families, family => eventId.StartsWith(family.Id, StringComparison.Ordinal)).Action;

    /// <summary>Returns the contests of a day.</summary>
    public static List<Resp.GameEventScheduledItem> On(Resp.StaticStartupData data, int bracket, long time) =>
        data.eventSchedule!.bracketSchedules[bracket - 1].daySchedule[WeekdayOf(time)].events;

    /// <summary>
    /// The needed points are based on the lowest palace level of the bracket, so that all its
    /// players can keep up. In bracket 2, that is level 6; the third milestone starts from 500 * 3
    /// * 3 = 4500 points before growth, and gives 1000 * 3 * 2 = 6000 gold and three of the
    /// family's prize. The first two milestones give speedups instead. The index is zero-based, but
    /// the number in the id is one-based.
    /// </summary>
    static Resp.GameEventData Event(string family, string prize, int bracket) => new()
    {
        id = $"{family}_{bracket}",
        milestones =
        [
            .. Enumerable.Range(1, MILESTONES).Select(m => new Resp.GameEventMilestone
            {
                id = $"{family}_{bracket}_{m}",
                index = m - 1,
                requiredPoints = Needed(500 * m * m, ActionOf(family), Brackets.FirstLevel(bracket)),
                rewards = [Gift.Of(ResourceName_GOLD, 1000 * m * bracket).ToReward(), Gift.Of(m < MILESTONES ? "ITEM_SPEEDUP_900" : prize, m).ToReward()],
            }),
        ],
    };

    /// <summary>Creates a contest for the whole day, one for the alliance, and a short one every six hours.</summary>
    static Resp.GameEventScheduleDay Day(int bracket, int day)
    {
        // The day runs from 1 to 7 and is cast directly, so the numbers of the enum must match.
        var weekday = (Resp.GameEventDayOfWeek)day;
        // The family number may exceed the table and wraps around. The callers below use offsets
        // 0, 3 and 4 to 7, which are all different within the eight families, so no family appears
        // twice on a day. On day 7, the solo contest is WORSHIP_AT_SHRINES (7), the alliance's is
        // MILITARY_MIGHT (10 % 8 = 2), and the short ones are families 3 to 6.
        Resp.GameEventScheduledItem Item(int family, Resp.GameEventType type, Resp.GameEventScheduleSourceType schedule, int start, int end) => new()
        {
            eventId = $"{s_families[family % s_families.Length].Id}_{bracket}",
            type = type,
            scheduleType = schedule,
            dayOfWeek = weekday,
            startHour = start,
            endHour = end,
            bracket = bracket,
        };
        // The short contests run from 0 to 6, 6 to 12, 12 to 18 and 18 to 24, so one of them is
        // open at each hour beside the two daily ones.
        return new()
        {
            dayOfWeek = weekday,
            events =
            [
                Item(day, Resp.GameEventType.GameEventType_SOLO, Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_DAILY, 0, HOURS),
                Item(day + 3, Resp.GameEventType.GameEventType_ALLIANCE, Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_DAILY, 0, HOURS),
                .. Enumerable.Range(0, 4).Select(i => Item(day + 4 + i, Resp.GameEventType.GameEventType_SOLO,
                    Resp.GameEventScheduleSourceType.GameEventScheduleSourceType_HOURLY, 6 * i, 6 * i + 6)),
            ],
        };
    }

    /// <summary>
    /// The points are scaled to the lowest palace level of the league, the reverse of LeagueOf:
    /// league 3 starts at 1 + 2 * 4 = 9. Its second milestone starts from 1000 * 2 * 2 = 4000
    /// points before growth, and gives 2 * 3 = 6 speedups and 2 * 2 * 3 = 12 guardian chests.
    /// </summary>
    static List<Resp.ScheduledEventStageMilestoneData> Milestones(string guardians, Resp.GameEventTriggerActionType action, int league) =>
        [
            .. Enumerable.Range(1, MILESTONES).Select(m => new Resp.ScheduledEventStageMilestoneData
            {
                milestone = m,
                neededPoints = (int)Needed(1000 * m * m, action, 1 + (league - 1) * LEVELS_PER_LEAGUE),
                rewards =
                [
                    Gift.Of("ITEM_SPEEDUP_900", m * league).ToReward(), Gift.Of($"ITEM_CHEST_RANDOM_SUMMONGUARDIAN_{guardians}", 2 * m * league).ToReward(),
                ],
            }),
        ];

    /// <param name="first">The points that a beginner needs.</param>
    static long Needed(int first, Resp.GameEventTriggerActionType action, int palaceLevel) => new Growth(first, s_growth[action]).At(palaceLevel);

    /// <summary>
    /// In league 2 with a worth of 4, rank 1 gets 20 * 2 * 4 * 4 = 640 ankhs, and the following
    /// ranges get 480, 320 and 160 for each rank.
    /// </summary>
    static List<Resp.ScheduledEventRankData> Ranks(int league, int worth) =>
        [
            .. s_ranks.Select((r, i) => new Resp.ScheduledEventRankData
            {
                minRank = r.From,
                maxRank = r.To,
                rewards = [Gift.Of(ResourceName_ANKHS, 20 * league * worth * (s_ranks.Length - i)).ToReward()],
            }),
        ];

    /// <summary>
    /// The points of scheduled events are the same in all leagues; only the milestones grow.
    /// Worship counts ten times as much as other resources. One is added to the rarity's number, so
    /// that a rarity with the value 0 still earns 50 points.
    /// </summary>
    static Resp.ScheduledEventPointsData Points() => new()
    {
        resourcePoints =
        [
            .. new[] { ResourceName_GOLD, ResourceName_BRICK, ResourceName_FOOD }.Select(r => new Resp.ResourcePointData { resourceName = r, points = 1 }),
            new() { resourceName = ResourceName_WORSHIP, points = 10 },
        ],
        economyPoints =
        [
            .. new[] { Resp.EconomyType.EconomyType_BUILD, Resp.EconomyType.EconomyType_UPGRADE, Resp.EconomyType.EconomyType_RESEARCH }.Select(t =>
                new Resp.EconomyPointData { type = t, points = 100 }),
        ],
        huntPoints = [.. Enumerable.Range(1, 20).Select(l => new Resp.HuntPointData { monsterLevel = l, points = 50 * l })],
        materialPoints = [.. Enum.GetValues<Resp.GuardianRarity>().Select(r => new Resp.MaterialPointData { rarity = r, points = 50 * (1 + (int)r) })],
        troopTrainPoints = [.. Troops(3)],
        troopKillPoints = [.. Troops(5)],
    };

    /// <summary>
    /// Points rise with the square of the tier: a troop of tier 3 earns 3 * 9 = 27 points when
    /// trained and 5 * 9 = 45 when killed. Fortifications count like other troops.
    /// </summary>
    static IEnumerable<Resp.TroopPointData> Troops(int worth) =>
        from type in new[] { Shr.TroopType.TroopType_MORTAL, Shr.TroopType.TroopType_IMMORTAL, Shr.TroopType.TroopType_FORTIFICATION }
        from tier in Enumerable.Range(1, TroopTable.TIERS)
        select new Resp.TroopPointData { troopType = type, tier = tier, points = worth * tier * tier };
}
