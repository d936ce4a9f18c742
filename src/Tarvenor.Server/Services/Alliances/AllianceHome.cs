using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Alliances;

/// Where an alliance lives: at its citadel, or else around the city of its leader or of the next in rank.
sealed class AllianceHome(AllianceBook alliances, AllianceBuildingBook buildings, MapBook map)
{
    /// Refused if no member has a city: where a sector is full, bots have none.
    public (Tile Tile, bool IsCitadel) Of(AllianceRow alliance)
    {
        if (buildings.CitadelOf(alliance.Id) is { Site.IsConstructed: true } citadel) return (citadel.Tile, true);
        var city = alliances.MembersOf(alliance.Id).Select(member => map.CityOf(member.Owner)).FirstOrDefault(city => city != null);
        return (city?.Tile ?? throw Refusal.UnknownId(), false);
    }
}
