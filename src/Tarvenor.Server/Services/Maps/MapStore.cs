using Tarvenor.Rules;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Stores the objects on the map and finds free tiles. It does not bring sectors up to date, so other features must use `MapBook`.</summary>
sealed class MapStore(World world, MapGround ground, MapChanges changes)
{
    const int PLACEMENT_TRIES = 200, MIN_RENEWAL_SECONDS = 120, MAX_RENEWAL_SECONDS = 300;

    /// <summary>The area around the throne, which must stay free.</summary>
    public static readonly TileArea ThroneClearing = new Tile(WorldLayout.Side / 2, WorldLayout.Side / 2).Around(WorldLayout.ThroneClearing / 2);

    Table<MapThingRow> Things => world.Table<MapThingRow>();

    public IReadOnlyCollection<MapThingRow> In(MapSector sector) => Things.Of(sector.Owner);
    public MapThingRow? Find(long id) => MapSector.All.Select(sector => Things.Get(sector.Owner, id)).FirstOrDefault(thing => thing != null);
    public IEnumerable<CityRow> CitiesIn(TileArea area) => world.Table<CityRow>().All.Where(city => city.IsPlaced && area.Contains(city.Tile));

    /// <summary>Assigns an id if the object has none. The caller must have checked that the tiles are free.</summary>
    public MapThingRow Add(MapThingRow thing, Tile tile)
    {
        if (thing.Id == 0) thing.Id = world.NextId();
        thing.X = tile.X;
        thing.Y = tile.Y;
        changes.Note(thing.Reach);
        return Things.Add(MapSector.Of(tile).Owner, thing.Id, thing);
    }

    /// <summary>Places the thing on a random free tile of the area. Returns null if none was found.</summary>
    public MapThingRow? AddSomewhere(MapThingRow thing, TileArea area, Random dice) =>
        RandomFreeTile(area, dice, thing.Size) is { } tile ? Add(thing, tile) : null;

    public MapThingRow Edit(MapThingRow thing)
    {
        changes.Note(thing.Reach);
        return Things.Edit(thing);
    }

    /// <summary>Schedules a replacement for an object of the regular population, a few minutes after the given time.</summary>
    public void Remove(MapThingRow thing, long time)
    {
        changes.Note(thing.Reach);
        Things.Remove(thing);
        if (!thing.IsRenewed) return;
        long due = time + world.Dice().Next(MIN_RENEWAL_SECONDS, MAX_RENEWAL_SECONDS + 1);
        world.Table<MapSectorRow>().Edit(thing.Owner)!.Spawns.Add(new(thing.Kind, due));
    }

    /// <summary>True if the tiles can be built on, and no object is within the gap around them.</summary>
    public bool HasRoom(TileArea footprint, int gap = 0)
    {
        if (footprint.Intersects(ThroneClearing) || !ground.IsFree(footprint)) return false;
        var surroundings = footprint.Grown(gap);
        return !In(MapSector.Of(footprint.LowerLeft)).Any(thing => thing.Footprint.Intersects(surroundings)) && !CitiesIn(surroundings).Any();
    }

    /// <summary>Leaves one tile between objects, so that their labels do not overlap.</summary>
    public Tile? RandomFreeTile(TileArea area, Random dice, int size = 1)
    {
        for (int i = 0; i < PLACEMENT_TRIES && !area.IsEmpty; i++)
        {
            var tile = area.RandomTile(dice);
            if (HasRoom(tile.Square(size), gap: 1)) return tile;
        }
        return null;
    }
}
