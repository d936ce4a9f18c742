using System.Globalization;
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Rebuilds the buildings of bot-led alliances a day after they were torn down, so that a world does not run out of them.</summary>
sealed class BotSettlers(World world, MapBook map, AllianceBuildingBook buildings, AllianceBook alliances, BuildingNews news)
{
    const string JOB = "alliance_building_settlers";
    const int PAUSE = DAY;

    /// <summary>Schedules the new building. Call this before the old one is removed.</summary>
    public void Mourn(MapThingRow building)
    {
        var (alliance, tile) = (building.Site!.AllianceId, building.Tile);
        if (IsLedByBot(alliance))
            world.Plan(world.Now + PAUSE, JOB, 0,
                string.Create(CultureInfo.InvariantCulture, $"{alliance} {(int)building.Building} {building.Level} {tile.X} {tile.Y}"));
    }

    /// <summary>If the place is occupied, tries again a day later.</summary>
    [Job(JOB)]
    void Return(JobRow job, PushQueue push)
    {
        int[] parts = [.. job.Target.Split(' ').Select(part => int.Parse(part, CultureInfo.InvariantCulture))];
        if (parts is not [var alliance, var number, var height, var x, var y]) return;
        var type = (Shr.AllianceBuildingType)number;
        if (!IsLedByBot(alliance) || buildings.Of(alliance).Exists(building => building.Building == type)) return;
        var (definition, level) = (buildings.Definition(type), buildings.Level(type, height));
        if (!map.HasRoom(new Tile(x, y).Square(definition.sizeX)))
        {
            world.Plan(world.Now + PAUSE, JOB, 0, job.Target);
            return;
        }
        var building = map.Add(new()
        {
            Kind = MapThingKind.AllianceBuilding,
            Building = type,
            Level = height,
            Size = definition.sizeX,
            Territory = level.territorySize,
            Site = AllianceSite.Finished(alliance, level, world.Now),
        }, new(x, y));
        news.RefreshBonuses(building);
        news.Tell(building, push);
    }

    bool IsLedByBot(int alliance) => alliances.Find(alliance) != null && alliances.IsBot(alliances.LeaderOf(alliance).Owner);
}
