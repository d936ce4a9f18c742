using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Services.Buildings;

/// The buildings of all cities.
sealed class BuildingBook(World world, StaticDataBook definitions) : IPlayerPart
{
    static readonly (int Slot, Shr.BuildingType Type)[] s_first =
        [(13, BuildingType_STOREHOUSE), (25, BuildingType_FARM), (28, BuildingType_BRICK_MAKER), (31, BuildingType_RESIDENCE), (34, BuildingType_BARRACKS)];

    public IReadOnlyCollection<BuildingRow> Of(long player) => world.Table<BuildingRow>().Of(player);

    public int PalaceLevel(long player) => Highest(player, BuildingType_PALACE);
    public int Highest(long player, Shr.BuildingType type) => Of(player).Where(b => b.Type == type).Max(b => (int?)b.Level) ?? 0;
    public long Power(long player) => Of(player).Sum(b => (long?)Definition(b)?.power ?? 0);
    /// None for a building that is not finished for the first time.
    public Resp.BuildingData? Definition(BuildingRow building) => definitions.Building(building.Type, building.Level);

    public BuildingRow Add(long player, int slot, Shr.BuildingType type, int level) =>
        world.Table<BuildingRow>().Add(player, slot, new() { Id = world.NextId(), Slot = slot, Type = type, Level = level });

    public void Begin(long player)
    {
        foreach (var kind in BuildingTable.All.Where(k => k.Ring == Rules.CityRing.Inner)) Add(player, (int)kind.Type, kind.Type, 1);
        foreach (var (slot, type) in s_first) Add(player, slot, type, 1);
    }

    public void Tell(long player, Resp.DynamicStartupData state)
    {
        state.building = [.. Of(player).Select(Message)];
        state.taskQueues = [new() { id = 1, queueType = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE }];
    }

    public static Resp.Building Message(BuildingRow row) => new()
    {
        buildingId = row.Id,
        buildingType = row.Type,
        slotId = row.Slot,
        level = row.Level,
        cityBuildingState = row.State,
        levelChange = row.DoneAt == 0 ? null : new() { value = row.Level + 1, startedAt = row.StartedAt, doneAt = row.DoneAt },
        taskQueueId = row.Queue,
    };
}
