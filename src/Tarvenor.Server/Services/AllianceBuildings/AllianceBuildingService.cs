/*
 * Answers players' requests to list, inspect, place and demolish alliance buildings. List and Info
 * both pass through Look, which mans a citadel before the message counts its armies. Place and
 * Demolish first obtain the player's alliance from the gate for the action in question, and change
 * the map only after their checks have passed. Place leaves a construction site with no points
 * yet; Demolish hands over to BuildingRemoval.
 */
using Tarvenor.Rules.Alliances;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Lists, places and demolishes the buildings of an alliance.</summary>
[GameService("alliance/building")]
sealed class AllianceBuildingService(
    World world, AllianceBuildingBook buildings, AllianceBuildingMessages messages, BuildingPlaces places, BuildingResearch research, BuildingNews news,
    BuildingRemoval removal, BotGuards guards, BusyBots builders, AllianceBook alliances, AllianceGate gate, MapBook map, StaticDataBook definitions)
{
    /// <summary>Returns an empty list for a player without an alliance.</summary>
    [Method("list")]
    Answer List(long player)
    {
        var list = new Resp.AllianceBuildingInfoList { forceMessage = true };
        if (alliances.Of(player) is not { } alliance) return list;
        list.allianceBuildings.AddRange(buildings.Of(alliance.Id).Select(building => Look(player, building)));
        // Level 0 means that the alliance has not unlocked the type; Place refuses such types by
        // the same value.
        list.unlockedBuildings.AddRange(definitions.Data.allianceBuildings
            .Select(data => new Resp.UnlockedAllianceBuilding { type = data.type, level = research.LevelOf(alliance, data.type) })
            .Where(unlocked => unlocked.level > 0));
        return list;
    }

    /// <summary>
    /// Viewers from other alliances get an answer too; the message itself leaves out the army
    /// counts for them.
    /// </summary>
    [Method("info")]
    Answer Info(long player, Req.Placeable request) => Look(player, buildings.Get(request.id));

    /// <summary>Places the building site. Marches have to construct the building afterwards.</summary>
    [Method("place")]
    Answer Place(long player, Req.PlaceAllianceBuilding request, PushQueue push)
    {
        var alliance = gate.Own(player, AllianceAction.PlaceAllianceBuilding);
        var type = buildings.Definition(request.buildingType);
        int level = research.LevelOf(alliance, type.type);
        var own = buildings.Of(alliance.Id);
        // A required building must have been finished once; one still under construction for the
        // first time does not count.
        if (level == 0 || !type.requiredBuildingTypes.All(needed => own.Exists(each => each.Building == needed && each.Site!.IsConstructed)))
            throw Refusal.RequirementMissing();
        // Here unfinished sites do count, and the limit applies to the category, not the type.
        // With a limit of 1, a site placed a moment ago blocks every other type of its category.
        if (own.Count(each => buildings.Definition(each.Building).category == type.category) >= type.maxAmountPerCategory)
            throw type.type == Shr.AllianceBuildingType.AllianceBuildingType_CITADEL ? BuildingRefusal.HasCitadel() : BuildingRefusal.HasResourceBuilding();

        var footprint = places.Check(alliance, type, request.coordinates);
        var building = map.Add(new()
        {
            Kind = MapThingKind.AllianceBuilding,
            Building = type.type,
            Level = level,
            Size = type.sizeX,
            Territory = buildings.Level(type.type, level).territorySize,
            Site = new() { AllianceId = alliance.Id, State = Shr.AllianceBuildingState.AllianceBuildingState_CONSTRUCTING, UpdatedAt = world.Now },
        }, footprint.LowerLeft);
        builders.Attract(building);
        // The placing player is left out because the answer already carries the building.
        news.Tell(building, push, except: player);
        return messages.Info(building, player);
    }

    [Method("demolish")]
    Answer Demolish(long player, Req.Placeable request, PushQueue push)
    {
        var alliance = gate.Own(player, AllianceAction.DemolishAllianceBuilding);
        var building = buildings.Get(request.id);
        // Compares with the owner, not the holder, so invaders cannot demolish what they occupy.
        // The owner in turn has to wait until the invaders are gone.
        if (building.Site!.AllianceId != alliance.Id) throw Refusal.NotAllowed();
        if (building.Site.HasInvaders) throw Refusal.WrongState();
        removal.Demolish(building, player, push);
        return Answer.Ack;
    }

    /// <summary>Places bot guards in the building first. Not in resource buildings, where they would appear among the gatherers.</summary>
    Resp.AllianceBuildingInfo Look(long player, MapThingRow building)
    {
        if (AllianceBuildingBook.IsCitadel(building)) guards.Man(building);
        return messages.Info(building, player);
    }
}
