using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>The alliance buildings on the map. Every building returned here has its `Site`.</summary>
sealed class AllianceBuildingBook(World world, MapBook map, BotPopulation bots, StaticDataBook definitions)
{
    /// <summary>Returns null if the building does not exist any more.</summary>
    public MapThingRow? Find(long id) => map.Find(id) is { Kind: MapThingKind.AllianceBuilding } building ? Complete(building) : null;
    public MapThingRow Get(long id) => Find(id) ?? throw Refusal.UnknownId();

    /// <summary>Sorted by age, the oldest first. Buildings of bot alliances are created with the sector that contains them.</summary>
    public List<MapThingRow> Of(int alliance)
    {
        if (bots.FoundersOf(alliance).FirstOrDefault() is { } founder) map.ThingsIn(founder.Sector.Area);
        return [.. All.Where(building => building.Site!.AllianceId == alliance).OrderBy(building => building.Id)];
    }

    /// <summary>The buildings in all sectors that have been populated so far.</summary>
    public IReadOnlyList<MapThingRow> All =>
        [.. world.Table<MapThingRow>().All.Where(thing => thing.Kind == MapThingKind.AllianceBuilding).Select(Complete)];

    public MapThingRow? CitadelOf(int alliance) => Of(alliance).Find(IsCitadel);

    /// <summary>Marks the building as changed and returns its site.</summary>
    public AllianceSite Edit(MapThingRow building) => Complete(map.Edit(building)).Site!;

    public static bool IsCitadel(MapThingRow building) => building.Building == Shr.AllianceBuildingType.AllianceBuildingType_CITADEL;

    public Resp.AllianceBuildingData Definition(Shr.AllianceBuildingType type) =>
        definitions.Data.allianceBuildings.Find(data => data.type == type) ?? throw Refusal.UnknownId();

    public Resp.AllianceBuildingLevelData Level(Shr.AllianceBuildingType type, int level) =>
        definitions.Data.allianceBuildingLevels.Find(data => data.buildingType == type && data.level == level)!;

    public Resp.AllianceBuildingLevelData LevelOf(MapThingRow building) => Level(building.Building, building.Level);

    /// <summary>The name of the building's resource in rewards and messages.</summary>
    public string ResourceOf(MapThingRow building) => LevelOf(building).resourceName.ToString()["ResourceName_".Length..];

    /// <summary>Adds the missing site to bots' buildings from worlds that were saved before alliances could build.</summary>
    MapThingRow Complete(MapThingRow building)
    {
        if (building.Site != null) return building;
        building.Site = AllianceSite.Finished(bots.Find(building.Bot)!.AllianceId, LevelOf(building), world.Now);
        building.Site.Stock = building.Amount;
        return building;
    }
}
