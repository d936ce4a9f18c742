/*
 * Reads the building rows of a player and derives levels, power, modifiers and client messages
 * from them. Nothing derived is stored here: each query goes through the rows again and looks up
 * the static definition for the type and level. The palace level decides which types are locked,
 * and a locked building keeps its row and its power but grants no modifiers. Begin gives a new
 * player the starting buildings directly at level 1, without costs or a running task.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Shared.BuildingType;

namespace Tarvenor.Server.Services.Buildings;

/// <summary>The buildings of all cities, with their power and modifiers.</summary>
sealed class BuildingBook(World world, StaticDataBook definitions) : IPlayerPart, IPowerSource, IModifierSource
{
    static readonly (int Slot, Shr.BuildingType Type)[] s_first =
        [(13, BuildingType_STOREHOUSE), (25, BuildingType_FARM), (28, BuildingType_BRICK_MAKER), (31, BuildingType_RESIDENCE), (34, BuildingType_BARRACKS)];

    /// <summary>The base size of a march. Everything beyond it is a modifier.</summary>
    static readonly Growth s_armySize = new(100, 1.18);

    public IReadOnlyCollection<BuildingRow> Of(long player) => world.Table<BuildingRow>().Of(player);
    public BuildingRow? At(long player, int slot) => Of(player).FirstOrDefault(b => b.Slot == slot);

    public int PalaceLevel(long player) => Highest(player, BuildingType_PALACE);
    /// <summary>
    /// The cast to a nullable int makes Max return null instead of throwing when the player has no
    /// such building, and that becomes 0. A first construction has level 0 and so looks the same as
    /// a missing building.
    /// </summary>
    public int Highest(long player, Shr.BuildingType type) => Of(player).Where(b => b.Type == type).Max(b => (int?)b.Level) ?? 0;
    /// <summary>
    /// A type is locked while the rule for the current palace level allows zero buildings of it.
    /// </summary>
    public bool IsLocked(long player, Shr.BuildingType type) => definitions.Rule(type, PalaceLevel(player)).maxAmount == 0;
    public long Power(long player) => Of(player).Sum(b => (long?)Definition(b)?.power ?? 0);
    /// <summary>Returns null for a building whose first construction is not finished.</summary>
    public Resp.BuildingData? Definition(BuildingRow building) => definitions.Building(building.Type, building.Level);

    public BuildingRow Add(long player, int slot, Shr.BuildingType type, int level)
    {
        // The same number serves as the row's key and as its Id, which clients receive as
        // buildingId.
        long id = world.NextId();
        return world.Table<BuildingRow>().Add(player, id, new() { Id = id, Slot = slot, Type = type, Level = level });
    }

    public IEnumerable<IModifierSource.Grant> Grants(long player)
    {
        foreach (var building in Of(player))
        {
            // Level 0 has no definition, so a building grants nothing until its first construction
            // ends.
            if (Definition(building) is not { } level || IsLocked(player, building.Type)) continue;
            string origin = $"{building.Id}";
            if (level.bonus is { } bonus) yield return new(Shr.ModifierSource.ModifierSource_BUILDING, bonus.modifierTarget, origin, bonus.value);
            // The trade fee is a percentage that each marketplace reduces.
            if (level.absoluteBonus is { modifierTarget: Shr.ModifierTarget.ModifierTarget_TRADE_FEE } less)
                yield return new(Shr.ModifierSource.ModifierSource_BUILDING, less.modifierTarget, origin, -less.value);
            else if (level.absoluteBonus is { } more) yield return new(Shr.ModifierSource.ModifierSource_BUILDING, more.modifierTarget, origin, 0, more.value);
            // Level 1 is the base itself, so only the difference to it is granted: a palace of
            // level 3 adds At(3) - At(1).
            if (building.Type == BuildingType_PALACE && building.Level > 1)
                yield return new(Shr.ModifierSource.ModifierSource_BUILDING, Shr.ModifierTarget.ModifierTarget_MARCH_SIZE,
                    origin, 0, s_armySize.At(building.Level) - s_armySize.At(1));
        }
    }

    public void Begin(long player)
    {
        // Buildings of the inner ring stand in the slot whose number equals the numeric value of
        // their type.
        foreach (var kind in BuildingTable.All.Where(k => k.Ring == CityRing.Inner)) Add(player, (int)kind.Type, kind.Type, 1);
        foreach (var (slot, type) in s_first) Add(player, slot, type, 1);
    }

    public void Tell(long player, Resp.DynamicStartupData state) => state.building = [.. Of(player).Select(Message)];

    /// <summary>
    /// DoneAt decides whether a level change is reported. An upgrade from level 4 reports 5, a
    /// first construction reports 1, and a demolition reports 0 whatever the level is.
    /// </summary>
    public static Resp.Building Message(BuildingRow row) => new()
    {
        buildingId = row.Id,
        buildingType = row.Type,
        slotId = row.Slot,
        level = row.Level,
        cityBuildingState = row.State,
        levelChange = row.DoneAt == 0
            ? null
            : new()
            {
                value = row.State == Shr.CityBuildingState.CityBuildingState_DESTRUCTING ? 0 : row.Level + 1,
                startedAt = row.StartedAt,
                doneAt = row.DoneAt,
            },
        taskQueueId = row.Queue,
    };
}
