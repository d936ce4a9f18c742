/*
 * Asks the providers behind IUiLogicData about build restrictions, task queues, level improvements
 * and build missions. The constructor loads the server's definitions into a rig whose clock stands
 * at NOW. Each test then puts buildings, queues, stocks or modifiers into the models and reads the
 * answers through Data. The helpers at the end create this state, and Building derives a
 * consistent upgrade from a queue id.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Missions;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Tasks;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.CityBuildingState;
using static Tarvenor.Vocabulary.UiBuildingRestriction;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>Tests queries about constructions with the game server's definitions.</summary>
public sealed class BuildingQueriesTests : IDisposable
{
    const long NOW = 1000;

    readonly FeatureRig _rig = new(NOW);

    /// <summary>
    /// The definitions have to be loaded before a test asks anything, since costs, limits and
    /// requirements come from them.
    /// </summary>
    public BuildingQueriesTests() => _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");

    IUiLogicData Data => _rig.Get<IUiLogicData>();

    public void Dispose() => _rig.Dispose();

    /// <summary>The city has a palace of level 2, two farms and a storehouse.</summary>
    [Theory]
    [InlineData(Farm, 1, 1000, None)]
    [InlineData(Farm, 1, 0, NotEnoughResources)]
    [InlineData(Farm, 5, 0, BuildingRequirementNotReached)]
    [InlineData(Farm, 20, 0, MaxLevelReached)]
    [InlineData(Sanctuary, 1, 0, IsLocked | PalaceLevelNotReached)]
    [InlineData(Residence, 0, 1000, None)]
    [InlineData(Farm, 0, 1000, MaxAmountReached | PalaceLevelNotReached)]
    [InlineData(Storehouse, 0, 0, MaxAmountReached | NotEnoughResources)]
    [InlineData(Palace, 0, 1000, IsMandatory | MaxAmountReached)]
    public void Restrictions_tell_all_that_is_in_the_way(UiBuildingType type, int level, int stock, UiBuildingRestriction expected)
    {
        // Level 0 asks for a new building, and another level for the upgrade from it, so a farm of
        // level 20 has reached its maximum. Flags combine, but not always: the farm of level 5
        // reports only its missing requirement although the stock is empty. Two farms are the
        // limit for this palace and a higher one allows more, hence both flags.
        Have(Building(1, Palace, 2), Building(25, Farm, 1), Building(26, Farm, 1), Building(13, Storehouse, 1));
        foreach (string name in new[] { "GOLD", "BRICK", "FOOD" })
            _rig.Get<CityResourcesModel>().SetValue(new() { resourceName = $"ResourceName_{name}", amount = stock });
        Assert.Equal(expected, Data.BuildingRestrictionProvider.GetBuildRestriction(type, level));
    }

    /// <summary>Queue 1 is permanent, queue 2 ends after half an hour, and queue 3 after two hours.</summary>
    [Theory]
    [InlineData(3600, false, 0, 1)]
    [InlineData(3600, true, 0, 3)]
    [InlineData(1800, true, 0, 2)]
    [InlineData(9000, true, 0, 1)]
    [InlineData(1800, true, 2, 3)]
    [InlineData(1800, false, 1, 2)]
    [InlineData(9000, false, 1, -1)]
    public void Work_goes_to_the_queue_that_just_suffices(long seconds, bool preferPremium, long busy, long expected)
    {
        // Without preference the permanent queue comes first. With it, the premium queue that ends
        // soonest but not before the work wins: 1800 seconds just fit queue 2, 3600 need queue 3,
        // and 9000 fit neither and fall back to queue 1. If no free queue lasts long enough, the
        // result is -1.
        HaveQueues();
        // A building that is being upgraded in a queue makes that queue busy, and 0 leaves all of
        // them free.
        if (busy != 0) Have(Building(25, Farm, 1, queue: busy));
        Assert.Equal(expected, Data.TasksDataProvider.GetValidQueueForTask(seconds, preferPremium, UiTaskQueueType.Building));
    }

    [Theory]
    [InlineData(86_400, -1, 1)]
    [InlineData(86_401, -1, 2)]
    [InlineData(86_401, 2, 1)]
    [InlineData(1800, 2, 0)]
    public void A_builder_is_hired_for_whole_days(long seconds, long queue, int days)
    {
        HaveQueues();
        // Days are rounded up, so 86,401 seconds need two. Queue 2 still has 1800 seconds, which
        // leaves 84,601 and thus one day, and work of 1800 seconds needs none. Queue -1 has no
        // time left to subtract.
        Assert.Equal(days, Data.TasksDataProvider.CalculateMissingItemAmount(seconds, "ITEM_BUILDER_24", queue));
    }

    [Theory]
    [InlineData(Storehouse, 1, "BrickStorageCapacity FoodStorageCapacity")]
    [InlineData(Obelisk, 1, "EnergyStorageCapacity")]        // the production increases, too
    [InlineData(Farm, 1, "ProductionPerHour")]
    [InlineData(Hospital, 1, "HealingCapacity")]
    [InlineData(Watchtower, 3, "additional_spy_size")]
    [InlineData(Watchtower, 4, "")]
    [InlineData(Sanctuary, 1, "SanctuaryImprovement")]
    [InlineData(Farm, 20, "")]
    public void The_next_level_is_told_by_the_first_kind_of_value_that_changes(UiBuildingType type, int level, string expected)
    {
        List<BuildingImprovement> improvements = [];
        // The level is the current one, so a farm of level 20 has no next level and the list stays
        // empty. Values of the same kind are listed together, as for the storehouse with its two
        // capacities.
        Data.BuildingDataProvider.GetBuildingLevelImprovementTypes(type, level, improvements);
        Assert.Equal(expected, string.Join(' ', improvements.Select(each => each.type)));
    }

    [Fact]
    public void Only_a_value_that_is_boosted_names_a_source()
    {
        _rig.Get<ModifierDataModel>().Update(new()
        {
            id = 1,
            appliesTo = Shr.ModifierTarget.ModifierTarget_FOOD_PRODUCTION,
            source = Shr.ModifierSource.ModifierSource_ITEM_BOOST,
            value = new() { factor = 0.5f },
        });
        // The boost concerns food, so the farm's production names it while the obelisk's energy
        // storage names none.
        Assert.Equal((UiModifierSource.ItemBoost, UiModifierSource.Invalid), (SourceOf(Farm), SourceOf(Obelisk)));

        UiModifierSource SourceOf(UiBuildingType type)
        {
            List<BuildingImprovement> improvements = [];
            Data.BuildingDataProvider.GetBuildingLevelImprovementTypes(type, 1, improvements);
            // Both buildings improve at level 1, so the list has a first entry.
            return improvements[0].boostSource;
        }
    }

    [Fact]
    public void Missions_go_by_the_level_that_is_being_built()
    {
        // The farm in slot 25 is already being upgraded, but only to level 2, so it does not count
        // as work on the mission for level 12. The idle farm of level 11 can start it.
        Have(Building(1, Palace, 12), Building(25, Farm, 1, queue: 1), Building(26, Farm, 11));
        _rig.Get<MissionsModel>().Initialize([new() { id = "MISSION_BUILD_FARM_12" }]);
        var missions = Data.MissionsDataProvider;
        var mission = missions.GetStartableBuildMission(recommendedOnly: false, None)!;
        Assert.Equal((12, -1), (mission.level, missions.GetBuildingSlotOfRunningBuildMission(mission)));
        // No stock was set. The second argument names the restrictions that rule a mission out, so
        // the mission is found with None but not with NotEnoughResources.
        Assert.Null(missions.GetStartableBuildMission(recommendedOnly: false, NotEnoughResources));

        // Slot 26 is now being upgraded from 11 to 12, so the mission is running there and can't
        // be started again.
        _rig.Get<BuildingsModel>().Update(Building(26, Farm, 11, queue: 2));
        Assert.Equal((null, 26), (missions.GetStartableBuildMission(recommendedOnly: false, None), missions.GetBuildingSlotOfRunningBuildMission(mission)));

        var tornDown = Building(26, Farm, 11, queue: 2);
        // The level change to 12 stays in place, so only the state tells that this farm is being
        // torn down and does not fulfil the mission.
        tornDown.cityBuildingState = CityBuildingState_DESTRUCTING;
        _rig.Get<BuildingsModel>().Update(tornDown);
        Assert.Equal((null, -1), (missions.GetStartableBuildMission(recommendedOnly: false, None), missions.GetBuildingSlotOfRunningBuildMission(mission)));
        Assert.False(missions.IsMissionInProgress(mission));
    }

    void Have(params Resp.Building[] buildings) => _rig.Get<BuildingsModel>().Initialize([.. buildings]);

    /// <summary>
    /// An end of 0 marks the permanent queue.
    /// </summary>
    void HaveQueues() => _rig.Get<TasksModel>().Initialize([Queue(1, 0), Queue(2, NOW + 1800), Queue(3, NOW + 7200)]);

    static Resp.TaskQueue Queue(long id, long end) => new() { id = id, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE, activeUntil = end };

    /// <summary>
    /// The queue id decides state and level change together: with queue 2, a farm of level 11 is
    /// UPGRADING to 12 and done in 600 seconds, and with 0 it is IDLE without a change.
    /// </summary>
    static Resp.Building Building(int slot, UiBuildingType type, int level, long queue = 0) => new()
    {
        buildingId = slot,
        slotId = slot,
        buildingType = UiEnumHelper.Convert(type),
        level = level,
        taskQueueId = queue,
        cityBuildingState = queue == 0 ? CityBuildingState_IDLE : CityBuildingState_UPGRADING,
        levelChange = queue == 0 ? null : new() { value = level + 1, doneAt = NOW + 600 },
    };
}
