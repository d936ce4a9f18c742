using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Alliances;

/// Where an alliance lives: at its citadel, or else around its leader's city.
sealed class AllianceHome(AllianceBook alliances, BotPopulation bots, MapBook map)
{
    // STAND-IN(alliances): only the bots' alliances have citadels, which stand in the sector of their founders.
    public (Tile Tile, bool IsCitadel) Of(AllianceRow alliance)
    {
        var citadel = bots.FoundersOf(alliance.Id).Take(1).SelectMany(founder => map.ThingsIn(founder.Sector.Area).Where(thing =>
            thing.Bot == founder.Id && thing.Building == Shr.AllianceBuildingType.AllianceBuildingType_CITADEL)).FirstOrDefault();
        return citadel != null ? (citadel.Tile, true) : (map.CityOf(alliances.LeaderOf(alliance.Id).Owner)!.Value.Tile, false);
    }
}
