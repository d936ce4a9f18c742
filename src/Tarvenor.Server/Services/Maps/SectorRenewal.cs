using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.Services.Hunts;
using Tarvenor.Server.Services.Stats;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Brings a sector up to date in a single pass, however long it has not been accessed.</summary>
sealed class SectorRenewal(World world, MapGround ground, MapStore store, SectorSeeder seeder, Wildlife wildlife)
{
    /// <summary>In tiles: the distance within which a player always finds targets, and the radii in which they are placed, the smaller one first.</summary>
    const int HUNTING_DISTANCE = 25, NEAR_RADIUS = 9, FAR_RADIUS = 17;
    const int NEXT_MONSTERS = 3, STARTER_TARGETS = 6;

    public void BringUpToDate(MapSector sector)
    {
        if (!ground.IsReadable) return;
        var state = world.Table<MapSectorRow>().Get(sector.Owner) ?? seeder.Seed(sector);
        foreach (var thing in store.In(sector).Where(thing => thing.HasExpired(world.Now)).ToArray())
        {
            store.Remove(thing, thing.ExpiresAt);
            if (thing.BecomesShrine) store.Add(wildlife.Shrine(thing), thing.Tile);
        }
        foreach (var thing in store.In(sector).Where(thing => thing.Size == 1 && !ground.IsFree(thing.Tile)).ToArray()) MoveToFreeGround(thing, sector);
        foreach (var spawn in state.Spawns.FindAll(spawn => spawn.Due <= world.Now)) Spawn(spawn, sector, state);
        foreach (var city in store.CitiesIn(sector.Area).ToArray())
        {
            if (sector.Level == 1 && !state.StockedCities.Contains(city.Id)) AddStarterTargets(city, state);
            AddNextMonsters(city);
        }
    }

    /// <summary>The time at which the next object expires or appears; null for an unpopulated sector.</summary>
    public long? NextChange(MapSector sector)
    {
        if (!ground.IsReadable || world.Table<MapSectorRow>().Get(sector.Owner) is not { } state) return null;
        var expiries = store.In(sector).Select(thing => thing.ExpiresAt).Where(time => time != 0);
        return expiries.Concat(state.Spawns.Select(spawn => spawn.Due)).Min(time => (long?)time);
    }

    void Spawn(MapSectorRow.PlannedSpawn spawn, MapSector sector, MapSectorRow state)
    {
        world.Table<MapSectorRow>().Edit(state).Spawns.Remove(spawn);
        var dice = world.Dice();
        var thing = wildlife.Inhabitant(spawn.Kind, sector, dice);
        // After a long time without access, only the latest of several generations is created.
        thing.ExpiresAt -= (world.Now - spawn.Due) % Wildlife.Population[spawn.Kind].Lifetime;
        store.AddSomewhere(thing, sector.Area, dice);
    }

    /// <summary>Moves a saved object, because the map file of a newer version may have water or forest at its position.</summary>
    void MoveToFreeGround(MapThingRow thing, MapSector sector)
    {
        if (store.RandomFreeTile(sector.Area, world.Dice()) is { } tile) store.Add(store.Edit(thing), tile);
    }

    void AddStarterTargets(CityRow city, MapSectorRow state)
    {
        world.Table<MapSectorRow>().Edit(state).StockedCities.Add(city.Id);
        var dice = world.Dice();
        for (int i = 0; i < STARTER_TARGETS; i++)
        {
            AddNear(city, wildlife.Monster(MapSector.Of(city.Tile), 1 + i % 2, dice), dice);
            AddNear(city, wildlife.FarmingGround(1 + i % 2, dice), dice);
        }
    }

    /// <summary>Adds beasts one level above the player's highest kill, because the regular ones around the city do not go beyond certain levels.
    /// The kinds of which the player has only killed low levels come first, because there are missions for each kind.</summary>
    void AddNextMonsters(CityRow city)
    {
        var sector = MapSector.Of(city.Tile);
        double highest = world.Table<StatRow>().Get(city.Owner, StatNames.HIGHEST_MONSTER_LEVEL_KILLED)?.Value ?? 0;
        int next = Math.Min((int)highest + 1, MapChapter.MONSTER_LEVELS);
        var near = store.In(sector).Where(thing =>
            thing is { Kind: MapThingKind.Monster, Health: > 0 } && thing.Level == next && thing.Tile.DistanceTo(city.Tile) <= HUNTING_DISTANCE);
        var present = near.Select(thing => thing.Type).ToHashSet();
        var hunted = world.Table<HuntRow>();
        foreach (string type in wildlife.MonstersOf(sector).OrderBy(type => hunted.Get(city.Owner, type)?.Level ?? 0).Take(NEXT_MONSTERS))
            if (!present.Contains(type)) AddNear(city, wildlife.Monster(type, next), world.Dice());
    }

    void AddNear(CityRow city, MapThingRow thing, Random dice)
    {
        var sector = MapSector.Of(city.Tile).Area;
        _ = store.AddSomewhere(thing, city.Tile.Around(NEAR_RADIUS).Intersection(sector), dice)
            ?? store.AddSomewhere(thing, city.Tile.Around(FAR_RADIUS).Intersection(sector), dice);
    }
}
