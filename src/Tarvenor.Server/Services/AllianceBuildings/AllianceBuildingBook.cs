using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// The buildings that alliances have on the map. Every building that comes from here has its `Site`.
sealed class AllianceBuildingBook(World world, MapBook map, BotPopulation bots, StaticDataBook definitions)
{
    /// Null if there is no such building, or no longer.
    public MapThingRow? Find(long id) => map.Find(id) is { Kind: MapThingKind.AllianceBuilding } building ? Complete(building) : null;
    public MapThingRow Get(long id) => Find(id) ?? throw Refusal.UnknownId();

    /// The oldest first. The bots' buildings appear with the sector where their alliance lives.
    public List<MapThingRow> Of(int alliance)
    {
        if (bots.FoundersOf(alliance).FirstOrDefault() is { } founder) map.ThingsIn(founder.Sector.Area);
        return [.. All.Where(building => building.Site!.AllianceId == alliance).OrderBy(building => building.Id)];
    }

    /// Those in the sectors that somebody has needed so far.
    public IReadOnlyList<MapThingRow> All =>
        [.. world.Table<MapThingRow>().All.Where(thing => thing.Kind == MapThingKind.AllianceBuilding).Select(Complete)];

    public MapThingRow? CitadelOf(int alliance) => Of(alliance).Find(IsCitadel);

    /// Returns the building for changing its site.
    public AllianceSite Edit(MapThingRow building) => Complete(map.Edit(building)).Site!;

    public static bool IsCitadel(MapThingRow building) => building.Building == Shr.AllianceBuildingType.AllianceBuildingType_CITADEL;

    public Resp.AllianceBuildingData Definition(Shr.AllianceBuildingType type) =>
        definitions.Data.allianceBuildings.Find(data => data.type == type) ?? throw Refusal.UnknownId();

    public Resp.AllianceBuildingLevelData Level(Shr.AllianceBuildingType type, int level) =>
        definitions.Data.allianceBuildingLevels.Find(data => data.buildingType == type && data.level == level)!;

    public Resp.AllianceBuildingLevelData LevelOf(MapThingRow building) => Level(building.Building, building.Level);

    /// The resource of a building as loot and clients name it.
    public string ResourceOf(MapThingRow building) => LevelOf(building).resourceName.ToString()["ResourceName_".Length..];

    /// Worlds from before alliances could build hold finished buildings of bots without a site.
    MapThingRow Complete(MapThingRow building)
    {
        if (building.Site != null) return building;
        building.Site = AllianceSite.Finished(bots.Find(building.Bot)!.AllianceId, LevelOf(building), world.Now);
        building.Site.Stock = building.Amount;
        return building;
    }
}
