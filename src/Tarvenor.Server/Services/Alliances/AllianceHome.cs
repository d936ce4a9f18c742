using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>The location of an alliance: its citadel, or otherwise the city of its leader or of the next member in rank.</summary>
sealed class AllianceHome(AllianceBook alliances, AllianceBuildingBook buildings, MapBook map)
{
    /// <summary>Refuses if no member has a city, which can be the case for bots in a full sector.</summary>
    public (Tile Tile, bool IsCitadel) Of(AllianceRow alliance)
    {
        if (buildings.CitadelOf(alliance.Id) is { Site.IsConstructed: true } citadel) return (citadel.Tile, true);
        var city = alliances.MembersOf(alliance.Id).Select(member => map.CityOf(member.Owner)).FirstOrDefault(city => city != null);
        return (city?.Tile ?? throw Refusal.UnknownId(), false);
    }
}
