using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.AllianceBuildings;

/// <summary>Selects bots for marches to alliance buildings and to the throne, and sends them.</summary>
sealed class BotCrews(
    MapBook map, BotMarches sender, BotMuster muster, AllianceBuildingBook buildings, BuildingArmies armies, AllianceBook alliances, BotRoster bots)
{
    /// <summary>Returns the nearest free bot of the alliance, at any distance; null if there is none.</summary>
    public Bot? Free(int alliance, MapThingRow building) => alliances.BotsOf(alliance)
        .Where(bot => muster.IsFree(bot) && map.CityOf(bot.Id) != null)
        .MinBy(bot => DistanceOf(bot, building));

    /// <summary>Returns a bot that may attack the building. If the building was taken from its alliance, only a member of that alliance.</summary>
    public Bot? Enemy(MapThingRow building)
    {
        var site = building.Site!;
        return site.HasInvaders ? Match(building, side => side == site.AllianceId) : Enemy(building, site.AllianceId);
    }

    /// <summary>Returns a bot that does not belong to the holder's alliance.</summary>
    public Bot? Enemy(MapThingRow place, int holder) => Match(place, side => side != holder);

    /// <param name="seconds">The travel time; 0 for the usual one.</param>
    public MarchRow SetOut(Bot bot, MapThingRow building, Shr.MarchType type, List<MarchTroop> troops, int seconds = 0) => sender.SetOut(bot, new()
    {
        Type = type,
        TargetType = TargetOf(building),
        TargetId = building.Id,
        TargetName = type == Shr.MarchType.MarchType_FARM ? buildings.ResourceOf(building) : "",
        TargetLevel = building.Level,
        Target = building.Tile,
        Troops = troops,
    }, seconds > 0 ? seconds : sender.SecondsTo(building.Tile, bot, troops));

    public static Shr.TargetType TargetOf(MapThingRow place) =>
        place.Kind == MapThingKind.Throne ? Shr.TargetType.TargetType_THRONE_WARS_LOCATION : Shr.TargetType.TargetType_ALLIANCE_BUILDING;

    /// <summary>Returns the nearest free bot of these alliances whose army is a match for those inside; otherwise the strongest.</summary>
    Bot? Match(MapThingRow place, Func<int, bool> isSide)
    {
        double power = armies.PowerInside(place);
        return bots.All.Where(bot => muster.IsFree(bot) && alliances.MemberOf(bot.Id) is { } member && isSide(member.AllianceId))
            .OrderBy(bot => muster.Lack(bot, power))
            .ThenBy(bot => bot.Sector.DistanceTo(MapSector.Of(place.Tile))).ThenBy(bot => bot.PalaceLevel)
            .SkipWhile(bot => map.CityOf(bot.Id) == null).FirstOrDefault();     // populates no more sectors than it must
    }

    double DistanceOf(Bot bot, MapThingRow building) => map.CityOf(bot.Id)!.Value.Tile.DistanceTo(building.Tile);
}
