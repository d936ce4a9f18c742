using Tarvenor.Rules;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Places the cities of new players and of saved players without a tile, and updates changed cities on the map.</summary>
sealed class CitySettler(World world, MapGround ground, MapStore store, MapBook map, MapChanges changes) : IFollowUp
{
    /// <summary>In tiles: the minimum distance of a new city from the rivers around its sector, and the radius in which
    /// the land should be mostly open.</summary>
    const int INLAND_MARGIN = 24, VIEW_RADIUS = 8;
    const int CANDIDATES = 12;

    static readonly MapSector[] s_startSectors = [.. MapSector.All.Where(sector => sector is { Level: 1, Terrain: WorldTerrain.Green })];

    /// <summary>Runs after the follow-ups that change the player's power and palace level.</summary>
    public int Rank => 9;

    public void Follow(long player, PushQueue push)
    {
        var city = world.Table<CityRow>().Get(player)!;
        if (ground.IsReadable && !(city.IsPlaced && ground.IsFree(city.Tile)) && FindHome() is { } home) map.MoveCity(player, home);
        if (world.Table<CityRow>().ChangedOf(player).Any() || world.Table<PlayerRow>().ChangedOf(player).Any()) changes.Note(city.Tile.Square(1));
    }

    /// <summary>Uses `MapStore` instead of `MapBook`, which would populate the sector during the player's first login.</summary>
    Tile? FindHome()
    {
        var dice = world.Dice();
        return Enumerable.Range(0, CANDIDATES)
            .Select(_ => store.RandomFreeTile(s_startSectors[dice.Next(s_startSectors.Length)].Area.Grown(-INLAND_MARGIN), dice))
            .MaxBy(tile => tile?.Around(VIEW_RADIUS).Tiles().Count(ground.IsFree));
    }
}
