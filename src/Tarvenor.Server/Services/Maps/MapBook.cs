using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Services.Maps;

/// <summary>The world map for other features. It is always up to date, and changes are sent to the players who see them.</summary>
sealed class MapBook(World world, MapStore store, SectorRenewal renewal, MapChanges changes, BotRoster bots)
{
    /// <summary>In tiles: the largest distance to which a territory extends.</summary>
    const int WIDEST_REACH = 24;

    /// <summary>Returns all objects that stand in the area or whose territory overlaps it.</summary>
    public IReadOnlyList<MapThingRow> ThingsIn(TileArea area)
    {
        Visit(area);
        return [.. MapSector.Under(area.Grown(WIDEST_REACH)).SelectMany(store.In).Where(thing => thing.Reach.Intersects(area))];
    }

    public IEnumerable<CityRow> CitiesIn(TileArea area) => store.CitiesIn(area);
    public MapThingRow? ThingAt(Tile tile) => ThingsIn(tile.Square(1)).FirstOrDefault(thing => thing.Footprint.Contains(tile));

    /// <summary>Returns null if the object does not exist any more.</summary>
    public MapThingRow? Find(long id) => store.Find(id) is { } thing && !thing.HasExpired(world.Now) ? thing : null;

    /// <summary>Returns the tile of an object or of a player's city.</summary>
    public Tile? TileOf(long id) => Find(id)?.Tile ?? world.Table<CityRow>().All.FirstOrDefault(city => city.Id == id)?.Tile;

    /// <summary>Returns the map id and tile of a player's or a bot's city.</summary>
    public (long Id, Tile Tile)? CityOf(long player)
    {
        if (world.Table<CityRow>().Get(player) is { } city) return (city.Id, city.Tile);
        if (bots.Find(player) is not { } bot) return null;
        var home = ThingsIn(bot.Sector.Area).FirstOrDefault(thing => thing.Kind == MapThingKind.BotCity && thing.Bot == bot.Id);
        return home != null ? (home.Id, home.Tile) : null;
    }

    /// <summary>Returns the player or bot that owns the city with this map id, or null if it does not exist.</summary>
    public long? OwnerOfCity(long id) =>
        Find(id) is { Kind: MapThingKind.BotCity } home ? home.Bot : world.Table<CityRow>().All.FirstOrDefault(city => city.Id == id)?.Owner;

    /// <summary>True if a city or another object of one tile can be placed there.</summary>
    public bool IsFree(Tile tile) => HasRoom(tile.Square(1));

    /// <summary>True if an object of this size can be placed there, which requires tiles of equal height.</summary>
    public bool HasRoom(TileArea footprint) => Visit(footprint).Length > 0 && store.HasRoom(footprint);

    /// <summary>Returns a free tile without adjacent objects, or null if none was found.
    /// For `TileArea.World`, only the sectors that are tried are populated.</summary>
    public Tile? RandomFreeTile(TileArea area)
    {
        var dice = world.Dice();
        MapSector[] sectors = [.. MapSector.Under(area)];
        dice.Shuffle(sectors);
        foreach (var sector in sectors)
        {
            renewal.BringUpToDate(sector);
            if (store.RandomFreeTile(area.Intersection(sector.Area), dice) is { } tile) return tile;
        }
        return null;
    }

    /// <summary>The tile must be free.</summary>
    public MapThingRow Add(MapThingRow thing, Tile tile) => store.Add(thing, tile);

    /// <summary>Marks the object as changed and returns it. Do not change its tile.</summary>
    public MapThingRow Edit(MapThingRow thing) => store.Edit(thing);

    public void Remove(MapThingRow thing) => store.Remove(thing, world.Now);

    /// <summary>The tile must be free. The caller has to send the moved city to its owner.</summary>
    public void MoveCity(long player, Tile tile)
    {
        var city = world.Table<CityRow>().Edit(player)!;
        changes.Note(city.Tile.Square(1));
        changes.Note(tile.Square(1));
        city.X = tile.X;
        city.Y = tile.Y;
        city.IsPlaced = true;
    }

    MapSector[] Visit(TileArea area)
    {
        MapSector[] sectors = [.. MapSector.Under(area)];
        foreach (var sector in sectors) renewal.BringUpToDate(sector);
        return sectors;
    }
}
