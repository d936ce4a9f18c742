/*
 * Builds marches from one table, whose rows March turns into full responses with times relative to
 * the current server time. SendOut uses the rows that need no allies and SendToAllies the rest;
 * both hand their list to ExtendedMarchModel. ReportIncoming fills the separate model of incoming
 * reports, and Follow shows one march on the map. Fill supplies only the march presets, so a
 * preview has to call the other methods itself, once Context.Root, the player and the city
 * position are there.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Model.Marches;
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.Players;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's saved armies. Previews that need marches ask for them, because marches change the task list and block the shield.</summary>
sealed class SampleMarches : ISampleData
{
    /// <summary>Numbers of some of the marches, by what they do.</summary>
    public const long HUNTING = 501, GATHERING = 502, HOMEWARD = 509;
    /// <summary>
    /// These numbers also set the arrival in ReportIncoming: 601 arrives 301 seconds from now and
    /// 604 three seconds later.
    /// </summary>
    public const long INCOMING_ATTACK = 601, INCOMING_SPY = 602, INCOMING_TRADE = 603, INCOMING_REINFORCEMENT = 604;

    /// <summary>How many of the marches have nothing to do with allies. They stand first.</summary>
    const int WITHOUT_ALLIES = 10;

    /// <summary>
    /// The order of the rows matters. A row's index is added to HUNTING to make its id, so row 1 is
    /// GATHERING and row 8 is HOMEWARD; the first WITHOUT_ALLIES rows must do without allies, and
    /// the two rallies must come right after them. Started and Arrives are seconds from now, and a
    /// negative arrival means that the march is already there. Zero troops or guardian means none.
    /// </summary>
    static readonly (Shr.MarchType Type, Shr.TargetType Target, string Key, int Troops, int Guardian, int Started, int Arrives)[] s_marches =
    [
        (MarchType_MONSTERATTACK, TargetType_MONSTER, "MONSTER_SIEGE_MONKEY", 1_200, 1, -300, 420),
        (MarchType_OCCUPIER, TargetType_FARMINGGROUND, "GOLD", 800, 0, -2_400, 5_100),
        (MarchType_FARM, TargetType_FARMINGGROUND, "FOOD", 950, 0, -60, 95),
        (MarchType_RETURNING_MONSTERATTACK, TargetType_MONSTER, "MONSTER_HEALER_TREE", 640, 3, -500, 35),
        (MarchType_PLUNDER, TargetType_CITY, "", 2_400, 2, -100, 1_340),
        (MarchType_ESPIONAGE, TargetType_CITY, "", 0, 0, -20, 70),
        (MarchType_TRADE, TargetType_CITY, "", 0, 0, -200, 800),
        (MarchType_REINFORCEMENT, TargetType_PLAYER, "", 500, 0, -4_000, 600),
        (MarchType_RETURNING_FARM, TargetType_FARMINGGROUND, "BRICK", 300, 0, -15, 210),
        (MarchType_RETURNING_ESPIONAGE, TargetType_CITY, "", 0, 0, -70, 12),
        (MarchType_RALLY_ATTACK, TargetType_DUNGEON, "", 620, 1, -60, 240),
        (MarchType_RALLY_SUPPORT, TargetType_DUNGEON, "", 240, 0, -200, 700),
        (MarchType_CONSTRUCT, TargetType_ALLIANCE_BUILDING, "", 900, 0, -500, -100),
        (MarchType_GARRISON, TargetType_ALLIANCE_BUILDING, "", 400, 0, -500, -100),
        (MarchType_CONSTRUCT, TargetType_ALLIANCE_BUILDING, "", 300, 0, -20, 160),
    ];

    /// <summary>
    /// Replaces the services for marches, the watchtower and reinforcements, so that orders given
    /// in a preview are answered by samples.
    /// </summary>
    public void BindDoubles(Binder binder)
    {
        binder.Substitute<IMarchService, SampleMarchService>();
        binder.Substitute<IWatchtowerService, SampleWatchtowerService>();
        binder.Substitute<IReinforcementsService, SampleReinforcementsService>();
    }

    public void Fill(Binder binder, long now) => binder.Get<MarchPresetModel>().Update(new()
    {
        marchPreset =
        [
            Preset(1, "Hunters", "#FF8A80", "MONSTER_ASSASSIN_CROCODILE", (TroopId_TROOP_T1_DAMAGER, 800), (TroopId_TROOP_T2_DAMAGER, 400)),
            Preset(2, "Harvest", "#7CE08F", "", (TroopId_TROOP_T1_PLUNDERER, 300)),
        ],
    });

    /// <summary>Sends the first marches of the list out: hunting, gathering, plundering, spying and trading ones, and some on their way home.</summary>
    public static void SendOut(int count = WITHOUT_ALLIES)
    {
        var binder = Context.Root!.Binder;
        // The count is capped so that rows which need an alliance are never reached. Reversing
        // puts the highest id first: a count of 3 gives 503, 502, 501.
        binder.Get<ExtendedMarchModel>().Initialize([.. Enumerable.Range(0, Math.Min(count, WITHOUT_ALLIES)).Reverse().Select(i => March(binder, i))]);
    }

    /// <summary>Sends marches to a rally of the player, to one of an ally, and to a building of the alliance.
    /// The alliance, its rallies and its building must be there.</summary>
    public static void SendToAllies()
    {
        var binder = Context.Root!.Binder;
        long player = binder.Get<PlayerModel>().PlayerInfo!.id;
        // The marches are gathered into a list because their ids and targets are changed below; a
        // lazy query would build new ones on each pass and lose the changes.
        List<Resp.ExtendedMarch> marches = [.. Enumerable.Range(WITHOUT_ALLIES, s_marches.Length - WITHOUT_ALLIES).Select(i => March(binder, i))];
        // The first two rows are the rallies. Their ids 511 and 512 give way to those that
        // SampleRallies uses for this player, so that march and rally refer to each other.
        marches[0].march!.id = SampleRallies.MarchOf(SampleRallies.OWN, player);
        marches[1].march!.id = SampleRallies.MarchOf(SampleRallies.JOINED, player);
        // March has set target ids such as 912, which belong to no building, so the three building
        // marches are pointed at the sample one.
        foreach (var march in marches.FindAll(march => march.targetType == TargetType_ALLIANCE_BUILDING)) march.targetId = SampleAllianceBuildings.BUILDING;
        binder.Get<ExtendedMarchModel>().Initialize(marches);
    }

    /// <summary>Reports an attack of whose army everything is known, a spy of whom little is known, and two friends.</summary>
    public static void ReportIncoming()
    {
        var binder = Context.Root!.Binder;
        long now = binder.Get<ServerTimeModel>().CurrentTime;
        binder.Get<IncomingReportsModel>().Initialize(
        [
            Report(INCOMING_ATTACK, MarchType_PLUNDER, 1_850, seenArmy: true), Report(INCOMING_SPY, MarchType_ESPIONAGE, 0, seenArmy: false),
            Report(INCOMING_TRADE, MarchType_TRADE, 0, seenArmy: true), Report(INCOMING_REINFORCEMENT, MarchType_REINFORCEMENT, 700, seenArmy: true),
        ]);

        // The last 200 troops are ranged and the rest damagers: 1,850 become 1,650 and 200. Troops
        // must therefore be zero, which gives an empty list, or at least 200. The sender is filled
        // in even for the spy; the metadata flags say what is known, and without seenArmy only
        // time, purpose and alliance are.
        Shr.IncomingReport Report(long id, Shr.MarchType type, int troops, bool seenArmy) => new()
        {
            id = id,
            marchType = type,
            targetType = TargetType_CITY,
            directlyTargeted = true,
            coordinates = Home(binder),
            startedAt = now - 120,
            arrivalAt = now + id - 300,
            totalAmount = troops,
            troops = troops == 0 ? [] : [Troops(TroopId_TROOP_T1_DAMAGER, troops - 200), Troops(TroopId_TROOP_T2_RANGED, 200)],
            guardians = type == MarchType_PLUNDER ? [new() { name = "MONSTER_SIEGE_RHINO", level = 12, evolution = 2 }] : [],
            loot = type == MarchType_TRADE ? [new() { category = "RESOURCE", type = "FOOD", amount = 25_000 }] : [],
            playerInfo = Enemy(),
            metadata = new()
            {
                showTime = true, showPurpose = true, showOriginAlliance = true, showOriginPlayer = seenArmy, showTroops = seenArmy, showGuardians = seenArmy,
            },
        };

        // Hides the class's own Troops within this method, because reports hold TroopInfo while
        // armies hold Troop.
        static Shr.TroopInfo Troops(Shr.TroopId id, int amount) => new() { troopId = id, amount = amount };
    }

    /// <summary>Puts the march on the map and selects it, as a tap on its figures would.</summary>
    public static void Follow(Resp.March march)
    {
        // The march has to be in the map's data before its id is selected, so that the selection
        // refers to something that is there.
        Context.Root!.Binder.Get<WmMarchDataModel>().Refresh(new() { marches = [march] }, increaseUpdateIndex: false);
        UiView.SelectionModel.SetSelectedMarchId(march.id);
    }

    /// <summary>
    /// Row 1 becomes march 502, which started 2,400 seconds ago, arrives in 5,100 and heads for x
    /// 311, y 105 with target id 901.
    /// </summary>
    static Resp.ExtendedMarch March(Binder binder, int index)
    {
        // Troops are split three to one with whole numbers, so a total that four does not divide
        // loses a few: 950 become 711 damagers and 237 ranged.
        var (type, target, key, troops, guardian, started, arrives) = s_marches[index];
        long now = binder.Get<ServerTimeModel>().CurrentTime;
        var me = binder.Get<PlayerModel>().PlayerInfo!;
        // Only the occupying row gathers, so it alone has speed and capacity, and only the
        // returning farm row carries loot.
        bool isGathering = type == MarchType_OCCUPIER, isHome = type == MarchType_RETURNING_FARM;
        return new()
        {
            march = new()
            {
                id = HUNTING + index,
                player = new() { id = me.id, name = me.name, palaceLevel = me.palaceLevel },
                marchType = type,
                startAt = now + started,
                arrivalAt = now + arrives,
                lastUpdated = now + started,
                origin = Home(binder),
                target = new() { x = 304 + 7 * index, y = 102 + 3 * index },
            },
            army = new()
            {
                troops = troops == 0 ? [] : [Troops(TroopId_TROOP_T1_DAMAGER, troops / 4 * 3), Troops(TroopId_TROOP_T1_RANGED, troops / 4)],
                guardians = guardian == 0 ? [] : [new() { id = guardian, guardianId = "MONSTER_ASSASSIN_CROCODILE", level = 30, evolutionLevel = 5 }],
            },
            targetType = target,
            targetId = 900 + index,
            targetLocaKey = key,
            targetPlayer = target is TargetType_CITY or TargetType_PLAYER ? Enemy() : null,
            gatheringSpeed = isGathering ? 4.5f : 0,
            lootCapacity = isGathering ? 36_000 : 0,
            loot = isHome ? [new() { category = "RESOURCE", type = "BRICK", amount = 12_400 }] : [],
        };
    }

    /// <summary>
    /// Reads the position from the city data, so marches start at, and reports point to, the place
    /// where the player's city stands.
    /// </summary>
    static Shr.Coordinates Home(Binder binder)
    {
        var city = binder.Get<ICityDataProvider>().PlayerCityPosition;
        return new() { x = city.x, y = city.y };
    }

    /// <summary>
    /// One troop in twenty is in hospital, rounded down: 45 of 900, and none of fewer than 20.
    /// </summary>
    static Resp.Troop Troops(Shr.TroopId id, int amount) => new() { troopId = id, amount = amount, inHospitalAmount = amount / 20 };

    static Shr.MarchPreset Preset(int id, string name, string color, string guardian, params (Shr.TroopId Id, int Amount)[] troops) => new()
    {
        presetIndex = id,
        name = name,
        color = color,
        guardianId = guardian,
        marchPresetTroop = [.. troops.Select(troop => new Shr.MarchPresetTroop { troopId = troop.Id, amount = troop.Amount })],
    };

    /// <summary>
    /// Stands for every other player here: the owner of targeted cities and the sender of each
    /// report, the friendly ones included.
    /// </summary>
    static Shr.PlayerInfo Enemy() => new() { id = 1042, name = "Sobekhet", palaceLevel = 12, alliance = new() { id = 5, name = "Jackal Pack", tag = "JAK" } };
}
