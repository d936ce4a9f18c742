/*
 * Builds the messages for the targets that WatchtowerService has found on the map. Each kind of
 * target has its own method, which starts from At for the type, place and level, and adds what is
 * special to the kind. Targets that belong to a player also go through OwnedBy. Monsters and
 * dungeons need no other service, so their methods are static.
 */
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Server.Services.Watchtowers;

/// <summary>Converts the targets that the watchtower proposes to messages.</summary>
sealed class Propositions(MarchBook marches, GuardianMessages people, BotRoster bots, AllianceBuildingBook buildings)
{
    const string LAST_APOSTATE = "LAST_APOSTATE";

    public static Resp.Proposition Monster(MapThingRow beast) => At(PlaceableType_MONSTER, beast.Tile, beast.Level, beast.Type);

    public static Resp.Proposition Dungeon(MapThingRow dungeon)
    {
        var target = At(PlaceableType_DUNGEON, dungeon.Tile, dungeon.Level);
        // The secondary type id stays unset for dungeons with more apostates left.
        if (DungeonRules.HasOneApostateLeft(dungeon)) target.secondaryTypeId = LAST_APOSTATE;
        return target;
    }

    public Resp.Proposition FarmingGround(MapThingRow ground)
    {
        // The type id is the resource's enum name without its prefix, so ResourceName_GOLD becomes
        // GOLD. The ground's own type goes into the secondary id.
        var target = At(PlaceableType_FARMINGGROUND, ground.Tile, ground.Level, ground.Resource.ToString()["ResourceName_".Length..]);
        target.secondaryTypeId = ground.Type;
        // An occupied ground carries the ids of the occupying march's owner and alliance; a free
        // one is returned without an owner.
        return marches.OccupierOf(ground.Id) is { } occupier ? OwnedBy(people.Info(occupier.Owner), target) : target;
    }

    /// <summary>Clients determine the building's type from the resource.</summary>
    public Resp.Proposition ResourceBuilding(MapThingRow building)
    {
        // The secondary id is the name of the building's state without the enum prefix. The
        // building must have a site, which supplies both the state and the alliance.
        var target = At(PlaceableType_ALLIANCE_BUILDING, building.Tile, building.Level, buildings.ResourceOf(building));
        (target.secondaryTypeId, target.allianceId) = (building.Site!.State.ToString()["AllianceBuildingState_".Length..], building.Site.AllianceId);
        return target;
    }

    /// <summary>
    /// Bot cities and player cities differ only in where the owner's info comes from, and share the
    /// static City method.
    /// </summary>
    public Resp.Proposition BotCity(MapThingRow city) => City(bots.Info(bots.Find(city.Bot)!), city.Tile);
    public Resp.Proposition City(CityRow city) => City(people.Info(city.Owner), city.Tile);

    /// <summary>
    /// For cities, the level is the owner's palace level and the type id carries the owner's name.
    /// </summary>
    static Resp.Proposition City(Shr.PlayerInfo owner, Tile tile) => OwnedBy(owner, At(PlaceableType_CITY, tile, owner.palaceLevel, owner.name));

    static Resp.Proposition At(Shr.PlaceableType type, Tile tile, int level, string typeId = "") =>
        new() { placeableType = type, typeId = typeId, level = level, coordinates = tile.ToMessage() };

    /// <summary>
    /// An alliance id of 0 stands for an owner without an alliance. The given message is changed
    /// and returned, not copied.
    /// </summary>
    static Resp.Proposition OwnedBy(Shr.PlayerInfo owner, Resp.Proposition target)
    {
        target.playerId = owner.id;
        target.allianceId = owner.alliance?.id ?? 0;
        return target;
    }
}
