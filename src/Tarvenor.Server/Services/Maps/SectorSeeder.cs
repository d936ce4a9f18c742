using Tarvenor.Rules;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Populates a sector on its first access, so that creating a world takes no time.</summary>
sealed class SectorSeeder(
    World world, MapStore store, Wildlife wildlife, BotRoster bots, AllianceBook alliances, BotBuilders builders, StaticDataBook definitions)
{
    /// <summary>In tiles: the distance of an alliance's cities from its centre, of this centre from a player's city, and of
    /// its buildings from the centre.</summary>
    const int SETTLEMENT_RADIUS = 12, NEIGHBOURHOOD_RADIUS = 14, BUILDING_RADIUS = 5;

    public MapSectorRow Seed(MapSector sector)
    {
        var dice = new Random(unchecked(world.Meta.Seed * 101 + sector.Index));
        var state = world.Table<MapSectorRow>().Add(sector.Owner, "", new());
        foreach (var location in definitions.Data.throneWarsLocations) AddThrone(location, sector);

        var home = store.CitiesIn(sector.Area).FirstOrDefault()?.Tile;
        foreach (var members in bots.In(sector).GroupBy(bot => bot.AllianceId).Reverse())
        {
            var inland = sector.Area.Grown(-SETTLEMENT_RADIUS);
            var centreArea = home?.Around(NEIGHBOURHOOD_RADIUS) ?? inland;
            AddSettlement([.. members], store.RandomFreeTile(centreArea.Intersection(inland), dice) ?? inland.RandomTile(dice), dice);
            home = null;        // only the first alliance settles near the player
        }

        foreach (var (kind, (count, lifetime)) in Wildlife.Population)
        {
            for (int i = 0; i < count; i++)
            {
                var thing = wildlife.Inhabitant(kind, sector, dice);
                thing.ExpiresAt -= dice.NextInt64(lifetime * 9 / 10);       // with different ages, so that they do not all expire at the same time
                store.AddSomewhere(thing, sector.Area, dice);
            }
        }
        return state;
    }

    void AddThrone(Resp.ThroneWarsLocationData location, MapSector sector)
    {
        var tile = Tile.Of(location.coordinates);
        if (!sector.Area.Contains(tile)) return;
        store.Add(Throne(location), tile);
    }

    public static MapThingRow Throne(Resp.ThroneWarsLocationData location) =>
        new() { Kind = MapThingKind.Throne, Type = location.locationId, Size = location.locationSizeX, Territory = location.battleGroundSize };

    void AddSettlement(Bot[] members, Tile centre, Random dice)
    {
        if (members[0].IsLeader && alliances.Find(members[0].AllianceId) is { } alliance)
            foreach (var level in builders.FirstBuildingsOf(alliance.Id)) AddNear(Building(level, alliance), centre, BUILDING_RADIUS, dice);
        foreach (var bot in members) AddNear(new() { Kind = MapThingKind.BotCity, Bot = bot.Id }, centre, SETTLEMENT_RADIUS, dice);
    }

    /// <summary>Increases the radius until a free tile is found, because the centre may be among lakes or forests.</summary>
    void AddNear(MapThingRow thing, Tile centre, int radius, Random dice)
    {
        var sector = MapSector.Of(centre).Area;
        for (; radius < 4 * WorldLayout.SectorSide; radius *= 2)
        {
            if (store.AddSomewhere(thing, centre.Around(radius).Intersection(sector), dice) != null) return;
        }
    }

    MapThingRow Building(Resp.AllianceBuildingLevelData level, AllianceRow alliance)
    {
        alliances.Edit(alliance).BuildingPower += level.alliancePower;
        return new()
        {
            Kind = MapThingKind.AllianceBuilding,
            Building = level.buildingType,
            Level = level.level,
            Size = definitions.Data.allianceBuildings.First(data => data.type == level.buildingType).sizeX,
            Territory = level.territorySize,
            Site = AllianceSite.Finished(alliance.Id, level, world.Now),
        };
    }
}
