using Tarvenor.Server.Services.AllianceBuildings;
using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Alliances;

/// Where an alliance lives: at its citadel, or else around its leader's city.
sealed class AllianceHome(AllianceBook alliances, AllianceBuildingBook buildings, MapBook map)
{
    public (Tile Tile, bool IsCitadel) Of(AllianceRow alliance) => buildings.CitadelOf(alliance.Id) is { Site.IsConstructed: true } citadel
        ? (citadel.Tile, true)
        : (map.CityOf(alliances.LeaderOf(alliance.Id).Owner)!.Value.Tile, false);
}
