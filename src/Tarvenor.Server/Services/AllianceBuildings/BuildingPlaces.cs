using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Validates the position of new alliance buildings. Clients check the same rules while the player chooses it.</summary>
sealed class BuildingPlaces(AllianceBuildingBook buildings, MapBook map)
{
    /// <summary>Refuses tiles that are occupied, do not form the building's footprint, or are not in a permitted territory.</summary>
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

    /// <summary>Returns the alliance whose territory contains the tile; 0 for none.</summary>
    public int LandlordOf(Tile tile) => LandlordOf(tile, map.ThingsIn(tile.Square(1)));

    /// <summary>Where territories overlap, the tile belongs to the older one.</summary>
    int LandlordOf(Tile tile, IEnumerable<MapThingRow> around) => around
        .Where(thing => thing is { Kind: MapThingKind.AllianceBuilding, Territory: > 0 } && thing.Reach.Contains(tile))
        .MinBy(thing => thing.Id) is { } building ? buildings.Get(building.Id).Site!.AllianceId : 0;
}
