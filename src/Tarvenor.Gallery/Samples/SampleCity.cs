/*
 * Gives the sample player a city and lets scenes select or upgrade buildings in it. `Fill` sets up
 * the two builders' queues and the idle buildings, then puts the treasury to work through the same
 * method that scenes use later. The static methods look buildings up by type in the model, so they
 * need a launched context and a type that the city has.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.BuildingType;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Gallery.Samples;

/// <summary>The sample player's buildings. One of the two builders is at work.</summary>
sealed class SampleCity : ISampleData
{
    /// <summary>
    /// A slot that `s_buildings` must leave free, or the empty place would have a building on it.
    /// </summary>
    const int EMPTY = 33;

    /// <summary>
    /// The slot also becomes the building's id, so each may occur once. Some types occur twice, and
    /// the methods below act on the one that the model returns first.
    /// </summary>
    static readonly (int Slot, Shr.BuildingType Type, int Level)[] s_buildings =
    [
        (1, BuildingType_PALACE, 14), (2, BuildingType_TEMPLE_OF_WAR, 8), (3, BuildingType_TEMPLE_OF_PROTECTION, 6),
        (4, BuildingType_TEMPLE_OF_WEALTH, 9), (5, BuildingType_OBELISK, 7),
        (6, BuildingType_SANCTUARY, 5), (7, BuildingType_STRONGHOLD, 9), (8, BuildingType_PIT, 10),
        (9, BuildingType_WATCH_TOWER, 7), (10, BuildingType_FORGE, 4), (11, BuildingType_CAGE, 3),
        (13, BuildingType_TREASURY, 5), (14, BuildingType_STOREHOUSE, 5), (15, BuildingType_LIBRARY, 9), (16, BuildingType_ALLIANCE_HALL, 6),
        (17, BuildingType_MARKETPLACE, 5), (18, BuildingType_EMBASSY, 8),
        (25, BuildingType_FARM, 9), (26, BuildingType_FARM, 8), (27, BuildingType_BRICK_MAKER, 9),
        (28, BuildingType_BRICK_MAKER, 6), (29, BuildingType_RESIDENCE, 9),
        (30, BuildingType_BARRACKS, 10), (31, BuildingType_BARRACKS, 7), (32, BuildingType_HOSPITAL, 8),
    ];

    static long Now => UiView.Data.ServerTimeModel.CurrentTime;

    public void BindDoubles(Binder binder) => binder.Substitute<IBuildingsService, FakeBuildingsService>();

    public void Fill(Binder binder, long now)
    {
        // The second queue ends 86,400 after `now`, while the first is given no end.
        binder.Get<TasksModel>().Initialize(
        [
            new() { id = 1, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE },
            new() { id = 2, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE, activeUntil = now + 86_400 },
        ]);
        binder.Get<BuildingsModel>().Initialize([.. s_buildings.Select(b => Building(b.Slot, b.Type, b.Level))]);
        // Has to follow the line above, as `Work` reads the treasury's id, slot and level from the
        // model.
        Work(binder, BuildingType_TREASURY, queue: 1, now);
    }

    /// <summary>Selects the first building of the type, as a click would.</summary>
    /// <param name="level">If above 0, the building is set to this level first.</param>
    public static void Choose(UiBuildingType type, int level = 0)
    {
        var buildings = Context.Root!.Binder.Get<BuildingsModel>();
        // Throws if the city has no building of this type, since the `!` just silences the
        // compiler.
        int slot = buildings.GetFirstByType(UiEnumHelper.Convert(type))!.slotId;
        // The level is set before the selection changes, so that whatever reacts to the selection
        // finds the new one. This also marks the building as idle.
        if (level > 0) buildings.Update(Building(slot, UiEnumHelper.Convert(type), level));
        UiView.SelectionModel.BuildingSlotId = slot;
    }

    public static void ChooseEmptyPlace() => UiView.SelectionModel.BuildingSlotId = EMPTY;

    /// <summary>Starts an upgrade of that building in the given builder's queue.</summary>
    public static void Work(UiBuildingType type, long queue) => Work(Context.Root!.Binder, UiEnumHelper.Convert(type), queue, Now);

    static void Work(Binder binder, Shr.BuildingType type, long queue, long now)
    {
        // The upgrade is 7,200 into a span of 15,249, so it appears about 47 percent done.
        const long worked = 7_200, remaining = 8_049;
        var buildings = binder.Get<BuildingsModel>();
        var building = buildings.GetFirstByType(type)!;
        // The building keeps its old level while the upgrade runs, and the new one is in
        // `levelChange`: the treasury stays at 5 with 6 as its goal.
        buildings.Update(new()
        {
            buildingId = building.buildingId,
            slotId = building.slotId,
            buildingType = type,
            level = building.level,
            cityBuildingState = CityBuildingState_UPGRADING,
            taskQueueId = queue,
            levelChange = new() { value = building.level + 1, startedAt = now - worked, doneAt = now + remaining },
        });
    }

    static Resp.Building Building(int slot, Shr.BuildingType type, int level) =>
        new() { buildingId = slot, slotId = slot, buildingType = type, level = level, cityBuildingState = CityBuildingState_IDLE };
}
