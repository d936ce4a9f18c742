/*
 * Sets building levels directly on the rows and pushes the result to the client, without the
 * payment and timing of BuildingSite. Only tasks that are already running go through BuildingSite,
 * which ends them in the usual way, including the reward for that level.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Buildings;

/// <summary>Developer commands for buildings. They cost nothing, ignore requirements and give no level rewards.</summary>
[DeveloperCommands]
sealed class BuildingCommands(World world, BuildingBook buildings, BuildingSite site, StaticDataBook definitions)
{
    /// <summary>The target level is in the field `newSlotId` of the request.</summary>
    [Method("city/upgrade_building_to")]
    Answer UpgradeTo(long player, Req.Building request, PushQueue push)
    {
        var building = buildings.At(player, request.slotId) ?? throw Refusal.UnknownId();
        if (definitions.Building(building.Type, request.newSlotId) == null) throw Refusal.LimitReached();
        // A running task raises the level by one when it ends, which would move the building past
        // the requested level.
        if (building.DoneAt > 0) throw Refusal.WrongState();
        SetLevel(building, request.newSlotId, push);
        return Answer.Ack;
    }

    /// <summary>Finishes running tasks, builds one of each missing type, and raises every building to its highest level.</summary>
    [Method("city/max_city")]
    Answer MaxCity(long player, PushQueue push)
    {
        // The targets are copied first, because each Hurry by the full remaining time ends a task
        // and so changes the set that the query reads.
        foreach (string slot in site.Targets(player).ToArray()) site.Hurry(player, slot, site.Rest(player, slot), push);
        foreach (var area in definitions.Data.cityAreaBuildRule)
            foreach (var type in area.buildingType.Where(type => buildings.Highest(player, type) == 0))
            {
                // The end slot is exclusive: a start of 10 and an end of 14 give the slots 10 to
                // 13.
                var slots = Enumerable.Range(area.startBuildingSlot, area.endBuildSlot - area.startBuildingSlot);
                // The pattern matches only if a free slot was found; otherwise the type is
                // skipped.
                if (slots.Where(slot => buildings.At(player, slot) == null).Take(1).ToArray() is [var free]) buildings.Add(player, free, type, 1);
            }
        foreach (var building in buildings.Of(player)) SetLevel(building, HighestLevel(building.Type), push);
        return Answer.Ack;
    }

    /// <summary>
    /// Last throws if the type has no definition at any level in the range.
    /// </summary>
    int HighestLevel(Shr.BuildingType type) => Enumerable.Range(1, BuildingTable.HIGHEST_LEVEL).Last(level => definitions.Building(type, level) != null);

    void SetLevel(BuildingRow building, int level, PushQueue push)
    {
        world.Table<BuildingRow>().Edit(building).Level = level;
        push.Save(building.Owner, BuildingBook.Message(building));
    }
}
