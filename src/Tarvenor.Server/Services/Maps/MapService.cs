/*
 * Answers the client's requests to view an area of the map, to leave it, and to find the position
 * of an object, city or alliance. A view first has `MapMessages` collect the objects, which may
 * renew sectors, and only then registers the area with `MapWatchers`. From then on the player is
 * notified of changes there until leaving. The look-ups do not alter what a player watches.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Returns the objects in a rectangle of the map, and the positions of objects.</summary>
[GameService("map")]
sealed class MapService(MapBook map, MapMessages messages, MapWatchers watchers, MapGround ground, AllianceBook alliances, AllianceGate gate, AllianceHome home,
    MemberMessages members, AllianceBuildingBook buildings, AllianceBuildingMessages buildingMessages)
{
    const int LONGEST_SIDE = 200, MOST_STRIPS = 4;

    [Method("get")]
    Answer Get(long player, Req.MapViewport request, PushQueue push)
    {
        // Must be read before `Watch`, which registers the player and would make this false on
        // every request.
        bool isFirstLook = !watchers.IsWatching(player);
        var answer = messages.Viewport(player, request, AreaOf(request));
        watchers.Watch(player, AreaOf(request), hasFullAnswer: true, push);
        if (ground.IsReadable || !isFirstLook) return answer;

        // Reported to the player once per visit. When the client retries, it receives the objects of the saved world.
        ground.ReportFault();
        throw Refusal.MapUnreadable();
    }

    [Method("partial_get")]
    Answer GetStrips(long player, Req.MapPartialViewport request, PushQueue push)
    {
        // The strip limit bounds the work of one request, because each strip is collected
        // separately.
        if (request.complete == null || request.parts.Count > MOST_STRIPS) throw Refusal.WrongState();
        var complete = AreaOf(request.complete);
        // Strips are cut to the complete area, so a part that lies outside it adds nothing.
        var answer = new Resp.PartialViewport
        {
            completeViewport = request.complete,
            viewport = [.. request.parts.Select(strip => messages.Viewport(player, strip, AreaOf(strip).Intersection(complete)))],
        };
        // The whole area is watched, not just the strips. As the answer is partial, a push already
        // sent stays on record until the next full request.
        watchers.Watch(player, complete, hasFullAnswer: false, push);
        return answer;
    }

    [Method("leave")]
    Answer Leave(long player)
    {
        watchers.Leave(player);
        return Answer.Ack;
    }

    [Method("coordinates")]
    Answer Coordinates(Req.Placeable request) =>
        new Resp.PlaceableCoordinates { id = request.id, coordinates = (map.TileOf(request.id) ?? throw Refusal.UnknownId()).ToMessage() };

    /// <summary>
    /// The returned id repeats the player's id, whereas `LeaderCoordinates` returns the map id of
    /// the city.
    /// </summary>
    [Method("player_coordinates")]
    Answer PlayerCoordinates(Req.PlayerId request) =>
        new Resp.PlaceableCoordinates { id = request.id, coordinates = (map.CityOf(request.id) ?? throw Refusal.UnknownId()).Tile.ToMessage() };

    [Method("farmingground_info")]
    Answer FarmingGroundInfo(Req.Placeable request) =>
        map.Find(request.id) is { Kind: MapThingKind.FarmingGround } found ? messages.FarmingGround(found) : throw Refusal.UnknownId();

    [Method("alliance_coordinates")]
    Answer AllianceCoordinates(long player)
    {
        var (tile, isCitadel) = home.Of(gate.Own(player));
        return new Resp.AllianceCoordinates { coordinates = tile.ToMessage(), isCitadel = isCitadel };
    }

    [Method("leader_coordinates")]
    Answer LeaderCoordinates(long player)
    {
        // `CityOf` also finds bots' cities, so the leader may be a bot.
        var city = map.CityOf(alliances.LeaderOf(gate.Own(player).Id).Owner) ?? throw Refusal.UnknownId();
        return new Resp.PlaceableCoordinates { id = city.Id, coordinates = city.Tile.ToMessage() };
    }

    [Method("strategicmap_info")]
    Answer StrategicMapInfo(long player)
    {
        // Without a list of buildings, clients would keep those of a former alliance.
        if (alliances.Of(player) is not { } alliance) return new Resp.StrategicMapInfo { empty = true, allianceBuildingInfoList = new() };
        return new Resp.StrategicMapInfo
        {
            allianceMemberList = new() { members = [.. alliances.MembersOf(alliance.Id).Select(members.Message)] },
            allianceBuildingInfoList = new() { allianceBuildings = [.. buildings.Of(alliance.Id).Select(building => buildingMessages.Info(building, player))] },
        };
    }

    /// <summary>
    /// Clips to the world first, then to `LONGEST_SIDE` tiles from the lower left corner. A request
    /// from x = -10 to 300 thus covers the 200 tiles from x = 0 to 199, though the response still
    /// repeats the requested numbers.
    /// </summary>
    static TileArea AreaOf(Req.MapViewport request)
    {
        var area = new TileArea(request.minX, request.minY, request.maxX, request.maxY).Intersection(TileArea.World);
        return area.IsEmpty ? area : area.Intersection(area.LowerLeft.Square(LONGEST_SIDE));
    }
}
