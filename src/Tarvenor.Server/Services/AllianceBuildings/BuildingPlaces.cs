using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Says where on the map an alliance may build. Clients check the same rules while they show the place.
sealed class BuildingPlaces(AllianceBuildingBook buildings, MapBook map)
{
    /// Refuses tiles that are no free footprint of such a building, or that lie on wrong land.
    public TileArea Check(AllianceRow alliance, Resp.AllianceBuildingData type, IReadOnlyCollection<Shr.Coordinates> coordinates)
    {
        if (coordinates.Count != type.sizeX * type.sizeY) throw Refusal.WrongPlace();
        HashSet<Tile> tiles = [.. coordinates.Select(Tile.Of)];
        var footprint = new Tile(tiles.Min(tile => tile.X), tiles.Min(tile => tile.Y)).Square(type.sizeX);
        if (!tiles.SetEquals(footprint.Tiles()) || !map.HasRoom(footprint)) throw Refusal.WrongPlace();

        bool needsOwnLand = type.category != Shr.AllianceBuildingCategory.AllianceBuildingCategory_CITADEL;
        var around = map.ThingsIn(footprint);
        bool isOnWrongLand = footprint.Tiles().Select(tile => LandlordOf(tile, around)).Any(owner => owner != alliance.Id && (owner != 0 || needsOwnLand));
        if (isOnWrongLand || around.Any(thing => thing.Kind == MapThingKind.Throne)) throw Refusal.WrongPlace();
        return footprint;
    }

    /// The alliance whose territory the tile belongs to; 0 for none.
    public int LandlordOf(Tile tile) => LandlordOf(tile, map.ThingsIn(tile.Square(1)));

    /// Where territories overlap, the older one counts.
    int LandlordOf(Tile tile, IEnumerable<MapThingRow> around) => around
        .Where(thing => thing is { Kind: MapThingKind.AllianceBuilding, Territory: > 0 } && thing.Reach.Contains(tile))
        .MinBy(thing => thing.Id) is { } building ? buildings.Get(building.Id).Site!.AllianceId : 0;
}
