using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// Finds bots who can go to the buildings of alliances and to the throne, and sends them there.
sealed class BotCrews(
    MapBook map, MarchBook marches, BotMarches sender, AllianceBuildingBook buildings, AllianceBook alliances, BotRoster bots)
{
    /// The nearest bot of the alliance who has no march out, however far away; null if there is none.
    public Bot? Free(int alliance, MapThingRow building) => alliances.BotsOf(alliance)
        .Where(bot => marches.Of(bot.Id).Count == 0 && map.CityOf(bot.Id) != null)
        .MinBy(bot => DistanceOf(bot, building));

    /// A bot who may attack the building. If an alliance has lost it to others, only its own members do.
    public Bot? Enemy(MapThingRow building)
    {
        var site = building.Site!;
        return site.HasInvaders ? Free(site.AllianceId, building) : Enemy(building, site.AllianceId);
    }

    /// The nearest bot who has no march out and belongs to another alliance than the holder.
    public Bot? Enemy(MapThingRow place, int holder) => bots.All
        .Where(bot => marches.Of(bot.Id).Count == 0 && alliances.MemberOf(bot.Id) is { } member && member.AllianceId != holder)
        .OrderBy(bot => MapSector.Of(place.Tile).Area.LowerLeft.DistanceTo(bot.Sector.Area.LowerLeft)).FirstOrDefault(bot => map.CityOf(bot.Id) != null);

    /// <param name="seconds">How long they are on their way; 0 for the usual time.</param>
    public MarchRow SetOut(Bot bot, MapThingRow building, Shr.MarchType type, List<MarchTroop> troops, int seconds = 0) => sender.SetOut(bot, new()
    {
        Type = type,
        TargetType = TargetOf(building),
        TargetId = building.Id,
        TargetName = type == Shr.MarchType.MarchType_FARM ? buildings.ResourceOf(building) : "",
        TargetLevel = building.Level,
        IsHostile = type == Shr.MarchType.MarchType_RALLY_ATTACK,
        Target = building.Tile,
        Troops = troops,
    }, seconds > 0 ? seconds : sender.SecondsTo(building.Tile, bot, troops));

    public static Shr.TargetType TargetOf(MapThingRow place) =>
        place.Kind == MapThingKind.Throne ? Shr.TargetType.TargetType_THRONE_WARS_LOCATION : Shr.TargetType.TargetType_ALLIANCE_BUILDING;

    double DistanceOf(Bot bot, MapThingRow building) => map.CityOf(bot.Id)!.Value.Tile.DistanceTo(building.Tile);
}
