using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Services.Maps;

/// The world map as other features see it: always up to date, and every change made here reaches the players who are looking.
sealed class MapBook(World world, MapStore store, SectorRenewal renewal, MapChanges changes, BotRoster bots)
{
    /// In tiles: no territory reaches further.
    const int WIDEST_REACH = 24;

    /// Every thing that stands in the area or whose territory reaches into it.
    public IReadOnlyList<MapThingRow> ThingsIn(TileArea area)
    {
        Visit(area);
        return [.. MapSector.Under(area.Grown(WIDEST_REACH)).SelectMany(store.In).Where(thing => thing.Reach.Intersects(area))];
    }

    public IEnumerable<CityRow> CitiesIn(TileArea area) => store.CitiesIn(area);
    public MapThingRow? ThingAt(Tile tile) => ThingsIn(tile.Square(1)).FirstOrDefault(thing => thing.Footprint.Contains(tile));

    /// Null if there is no such thing, or no longer.
    public MapThingRow? Find(long id) => store.Find(id) is { } thing && !thing.HasExpired(world.Now) ? thing : null;

    /// The tile of a thing or of a player's city.
    public Tile? TileOf(long id) => Find(id)?.Tile ?? world.Table<CityRow>().All.FirstOrDefault(city => city.Id == id)?.Tile;

    /// The map id and tile of the city of a player or a bot.
    public (long Id, Tile Tile)? CityOf(long player)
    {
        if (world.Table<CityRow>().Get(player) is { } city) return (city.Id, city.Tile);
        if (bots.Find(player) is not { } bot) return null;
        var home = ThingsIn(bot.Sector.Area).FirstOrDefault(thing => thing.Kind == MapThingKind.BotCity && thing.Bot == bot.Id);
        return home != null ? (home.Id, home.Tile) : null;
    }

    /// The player or bot who lives in the city with this map id. Null if there is no such city.
    public long? OwnerOfCity(long id) =>
        Find(id) is { Kind: MapThingKind.BotCity } home ? home.Bot : world.Table<CityRow>().All.FirstOrDefault(city => city.Id == id)?.Owner;

    /// True if a city or another thing may be put on the tile.
    public bool IsFree(Tile tile) => HasRoom(tile.Square(1));

    /// True if something of this size may be put there. All tiles must be at the same height.
    public bool HasRoom(TileArea footprint) => Visit(footprint).Length > 0 && store.HasRoom(footprint);

    /// A free tile that touches nothing else; null if none was found. For `TileArea.World` only the sectors that are tried get populated.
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

    /// The tile must be free.
    public MapThingRow Add(MapThingRow thing, Tile tile) => store.Add(thing, tile);

    /// Returns the thing for changing anything but its tile.
    public MapThingRow Edit(MapThingRow thing) => store.Edit(thing);

    public void Remove(MapThingRow thing) => store.Remove(thing, world.Now);

    /// The tile must be free. The caller pushes the moved city to its owner.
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
