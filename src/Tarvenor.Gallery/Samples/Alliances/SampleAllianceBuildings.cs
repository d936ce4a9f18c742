/*
 * Writes made-up buildings, research and marches into the models so that a preview can show a
 * chosen UI state. `Show` first joins the player to the sample alliance, then takes one of two
 * paths. Early states go to `SelectType`, which selects a building type and sets up what it still
 * lacks. Later ones go through `BuildingIn` and `SelectBuilding`, which put a building on the map,
 * with marches if it holds troops. The models come from the root binder, so `Context.Root` must be
 * set before a preview calls in.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Data.AllianceBuildings.States;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Gallery.Maps.SampleMapSelection;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Gallery.Samples.Alliances;

/// <summary>Buildings of the sample player's alliance. A preview asks for the state that it wants to show.</summary>
sealed class SampleAllianceBuildings : ISampleData
{
    /// <summary>
    /// `Building`, the selection and the state cache share this id; if one of them used another,
    /// the selected building and its data would no longer match.
    /// </summary>
    public const long BUILDING = 810;

    /// <summary>
    /// Ids for buildings that exist as conditions for another type. They differ from each other
    /// because `SelectType` may place both for one state.
    /// </summary>
    const long CITADEL = 811, FOOD_MILL = 812;
    /// <summary>
    /// Has to be the id of an entry in `SampleAlliances.All()`. `Find` gives null for an unknown
    /// id, and the building would then have no invader.
    /// </summary>
    const int RIVAL = 6;

    public void BindDoubles(Binder binder) => binder.Substitute<IAllianceBuildingsService, SampleAllianceBuildingsService>();

    public void Fill(Binder binder, long now)
    {
        var definitions = SampleWorld.Definitions();
        binder.Get<AllianceBuildingsModel>().Initialize(definitions.allianceBuildings, definitions.allianceBuildingLevels);
    }

    /// <summary>Makes the player a leader whose alliance has a building in that state, and selects the building.</summary>
    public static void Show(AllianceBuildingUiState state)
    {
        // Joining comes first because it writes an alliance detail at the sample level.
        // `SelectType` may replace that detail with one at level 0, which a later join would
        // overwrite.
        SampleMembership.Join(Context.Root!.Binder, leads: true);
        // The comparison rests on the order in which the enum declares its states. A new state
        // sorted before `WaitingForPlacement` goes to `SelectType` and gets no building of its
        // own.
        if (state <= AllianceBuildingUiState.WaitingForPlacement) SelectType(state);
        else SelectBuilding(BuildingIn(state), state);
    }

    /// <summary>Selects a building on the map, with the troops of three members if it has any.</summary>
    public static void SelectBuilding(Resp.AllianceBuildingInfo building, AllianceBuildingUiState state = AllianceBuildingUiState.Unknown)
    {
        // `Building` puts its coordinates on this same tile, so the tile and the building selected
        // below belong together.
        SelectTile(Near, WmEntityType.AllianceBuilding);
        if (building.currentTroopCapacity > 0) SendTroops(building);
        Get<AllianceBuildingsModel>().Update(building, recycle: false);
        UiView.SelectionModel.SetSelectedAllianceBuilding((AllianceBuildingType)building.type, BUILDING);
        // No message of the server leads to some of the states.
        if (state != AllianceBuildingUiState.Unknown) Get<AllianceBuildingsUiStateCache>().SetBuildingState(BUILDING, state);
    }

    /// <summary>
    /// `rate` has two meanings, chosen by `type`. For a citadel it is the change of construction
    /// points per second, and the resource change is 0; for other types it is the other way round.
    /// A gold mine with -9 thus loses 9 resources per second and gains no points. `troops` becomes
    /// the capacity in use, from which `SelectBuilding` decides whether to send marches.
    /// </summary>
    public static Resp.AllianceBuildingInfo Building(Shr.AllianceBuildingType type, Shr.AllianceBuildingState state, int troops, double rate,
        params List<Shr.AllianceBuildingAction> actions) => new()
    {
        buildingId = BUILDING,
        type = type,
        level = 1,
        coordinates = [new() { x = Near.x, y = Near.y }],
        alliance = SampleAlliances.All()[0],
        state = state,
        isConstructed = state != AllianceBuildingState_CONSTRUCTING,
        constructionPoints = state is AllianceBuildingState_ACTIVE or AllianceBuildingState_REGENERATING ? 50_000 : 21_300,
        constructionPointsPerSecond = type == AllianceBuildingType_CITADEL ? rate : 0,
        resourceInfo = new() { amountRemaining = 640_000, amountChangePerSecond = type == AllianceBuildingType_CITADEL ? 0 : (float)rate },
        currentTroopCapacity = troops,
        lastUpdated = Now,
        possibleActions = actions,
    };

    /// <summary>
    /// The 3_240 troops are the sum of the three marches in `SendTroops`: 1_100 + 1_540 + 600.
    /// Change both together. The sign of the rate tells growth from decay: `DestructingState` has
    /// -20 on an invaded citadel, `Unknown` has 5. For `Unknown`, `SelectBuilding` leaves the state
    /// cache alone. States without an arm here get an active citadel with no troops and no actions.
    /// </summary>
    static Resp.AllianceBuildingInfo BuildingIn(AllianceBuildingUiState state) => state switch
    {
        AllianceBuildingUiState.WaitingForConstruction =>
            Building(AllianceBuildingType_CITADEL, AllianceBuildingState_CONSTRUCTING, 0, 0, AllianceBuildingAction_CONSTRUCT),
        AllianceBuildingUiState.Constructing =>
            Building(AllianceBuildingType_CITADEL, AllianceBuildingState_CONSTRUCTING, 3_240, 12, AllianceBuildingAction_CONSTRUCT),
        AllianceBuildingUiState.ActiveStateUnprotected =>
            Building(AllianceBuildingType_CITADEL, AllianceBuildingState_ACTIVE, 0, 0, AllianceBuildingAction_GARRISON, AllianceBuildingAction_ATTACK),
        AllianceBuildingUiState.ActiveStateGarrisoned =>
            Building(AllianceBuildingType_CITADEL, AllianceBuildingState_ACTIVE, 3_240, 0, AllianceBuildingAction_GARRISON, AllianceBuildingAction_ATTACK),
        AllianceBuildingUiState.ActiveStateWaitingToFarm =>
            Building(AllianceBuildingType_GOLD_MINE, AllianceBuildingState_ACTIVE, 0, 0, AllianceBuildingAction_FARM),
        AllianceBuildingUiState.ActiveStateFarming =>
            Building(AllianceBuildingType_GOLD_MINE, AllianceBuildingState_ACTIVE, 3_240, -9, AllianceBuildingAction_FARM),
        AllianceBuildingUiState.InvadedState =>
            Invaded(Building(AllianceBuildingType_CITADEL, AllianceBuildingState_INVADED, 0, 0, AllianceBuildingAction_RECAPTURE)),
        AllianceBuildingUiState.DestructingState =>
            Invaded(Building(AllianceBuildingType_CITADEL, AllianceBuildingState_INVADED, 0, -20, AllianceBuildingAction_RECAPTURE)),
        AllianceBuildingUiState.DamagedState =>
            Building(AllianceBuildingType_CITADEL, AllianceBuildingState_REPAIRING, 0, 0, AllianceBuildingAction_REPAIR),
        AllianceBuildingUiState.Repairing =>
            Building(AllianceBuildingType_CITADEL, AllianceBuildingState_REPAIRING, 3_240, 15, AllianceBuildingAction_REPAIR),
        AllianceBuildingUiState.Regenerating => Building(AllianceBuildingType_GOLD_MINE, AllianceBuildingState_REGENERATING, 0, 30),
        AllianceBuildingUiState.Unknown => Invaded(Building(AllianceBuildingType_CITADEL, AllianceBuildingState_INVADED, 0, 5)),
        AllianceBuildingUiState.Demolished => Building(AllianceBuildingType_CITADEL, AllianceBuildingState_DEMOLISHED, 0, 0),
        _ => Building(AllianceBuildingType_CITADEL, AllianceBuildingState_ACTIVE, 0, 0),
    };

    /// <summary>
    /// Changes the given building in place and returns it, so that it can wrap a call inside the
    /// switch expression.
    /// </summary>
    static Resp.AllianceBuildingInfo Invaded(Resp.AllianceBuildingInfo building)
    {
        building.invaderAlliance = SampleAlliances.All().Find(alliance => alliance.id == RIVAL);
        return building;
    }

    /// <summary>A gold mine, which needs its research, a citadel, and no other building that yields resources.</summary>
    static void SelectType(AllianceBuildingUiState state)
    {
        // The type is selected without a building on the map, hence -1 in place of a building id.
        UiView.SelectionModel.SetSelectedAllianceBuilding(AllianceBuildingType.GoldMine, -1);
        // Replaces the detail that `SampleMembership.Join` wrote a moment ago; at level 0 the
        // alliance is below the level that the join gave it.
        if (state == AllianceBuildingUiState.LockedByResearch)
        {
            var detail = SampleMembership.Detail(SampleAlliances.All()[0]);
            detail.level = 0;
            Get<AlliancesDataModel>().UpdateDetail(detail);
        }
        // These three states come after the research, so the gold mine counts as researched and
        // something else, or nothing, holds it back.
        bool isResearched = state is AllianceBuildingUiState.LockedByMissingBuilding or AllianceBuildingUiState.LockedByCategory
            or AllianceBuildingUiState.WaitingForPlacement;
        // The citadel's own research is done in each of these states, which leaves the gold mine's
        // research as the one that varies.
        Research(AllianceBuildingType.Citadel, level: 1, isRunning: false);
        Research(AllianceBuildingType.GoldMine, isResearched ? 1 : 0, isRunning: state == AllianceBuildingUiState.ResearchingInProgress);
        // The citadel is the building that is missing in `LockedByMissingBuilding`. For
        // `LockedByCategory` both lines run: citadel 811 meets the condition, and food mill 812 is
        // the other resource building that stands in the way.
        if (state != AllianceBuildingUiState.LockedByMissingBuilding) Place(CITADEL, AllianceBuildingType_CITADEL);
        if (state == AllianceBuildingUiState.LockedByCategory) Place(FOOD_MILL, AllianceBuildingType_FOOD_MILL);
    }

    /// <summary>
    /// Finds the divine power that the type requires and writes its progress to the model. A
    /// running research has its full price donated and is 4_000 into a span of 6_530; otherwise a
    /// third of the price is donated, rounded down, so a price of 100 gives 33.
    /// </summary>
    static void Research(AllianceBuildingType type, int level, bool isRunning)
    {
        string power = UiView.Data.AllianceBuildingsDataProvider.GetBuildingData(type)?.RequiredDivinePowerId ?? "";
        int price = UiView.Data.DivinePowersDataProvider.GetCost(out _, power, 0, 0);
        Get<DivinePowersModel>().Update(new Resp.ActiveAllianceDivinePower
        {
            divinePower = new()
            {
                id = power,
                divinePowerGroup = Shr.DivinePowerGroup.DivinePowerGroup_ALLIANCE_BUILDING,
                currentLevel = level,
                levelChange = isRunning ? new() { value = 1, startedAt = Now - 4_000, doneAt = Now + 2_530 } : null,
            },
            currentDonation = isRunning ? price : price / 3,
        });
    }

    /// <summary>
    /// `Building` gives out the id `BUILDING`, so the id is replaced before the model gets the
    /// object.
    /// </summary>
    static void Place(long id, Shr.AllianceBuildingType type)
    {
        var building = Building(type, AllianceBuildingState_ACTIVE, 0, 0);
        building.buildingId = id;
        Get<AllianceBuildingsModel>().Update(building, recycle: false);
    }

    static void SendTroops(Resp.AllianceBuildingInfo building)
    {
        // State decides before type: a citadel under construction gets construction marches. In
        // states other than these two, a citadel gets a garrison and a gold mine gets occupiers.
        var work = building.state switch
        {
            AllianceBuildingState_CONSTRUCTING => Shr.MarchType.MarchType_CONSTRUCT,
            AllianceBuildingState_REPAIRING => Shr.MarchType.MarchType_REPAIR,
            _ => building.type == AllianceBuildingType_CITADEL ? Shr.MarchType.MarchType_GARRISON : Shr.MarchType.MarchType_OCCUPIER,
        };
        // `arrives` is relative to now, so the first two marches are already there and the
        // player's own needs another 95. Ids 101 and 103 with their names and avatars repeat what
        // `SampleMembership.Person` yields for 1 and 3; keep them in step, or the same member
        // appears under two names.
        Get<ExtendedMarchModel>().Update(
        [
            March(901, new() { id = 103, name = "Djoser", avatar = 3 }, 1_100, guardian: 0, arrives: -900),
            March(902, new() { id = 101, name = "Amunet", avatar = 1 }, 1_540, guardian: 1, arrives: -400),
            March(903, Get<PlayerModel>().PlayerInfo!, 600, guardian: 0, arrives: 95),
        ]);

        // Takes `work` and `building` from the enclosing method. The target is the building's
        // first coordinate, so that list must not be empty. A `guardian` of 0 means an army
        // without guardians; other values add the same single one.
        Resp.ExtendedMarch March(long id, Shr.PlayerInfo player, int troops, int guardian, int arrives) => new()
        {
            march = new()
            {
                id = id, player = player, marchType = work, startAt = Now - 1_000, arrivalAt = Now + arrives,
                origin = new() { x = Home.x, y = Home.y }, target = building.coordinates[0],
            },
            army = new()
            {
                troops = [new() { troopId = Shr.TroopId.TroopId_TROOP_T1_DAMAGER, amount = troops }],
                guardians = guardian == 0 ? [] : [new() { id = 1, guardianId = "MONSTER_ASSASSIN_CROCODILE", level = 30, evolutionLevel = 5 }],
            },
            targetType = Shr.TargetType.TargetType_ALLIANCE_BUILDING,
            targetId = building.buildingId,
            gatheringSpeed = 3,
            lootCapacity = 36_000,
        };
    }

    /// <summary>
    /// Looks the model up anew at each call, so it follows the current root context and fails if
    /// there is none.
    /// </summary>
    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
}
