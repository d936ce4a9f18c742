using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Maps;

/// Exists once a sector is populated, and holds what is still to appear in it.
[Table("map_sector")]
public sealed class MapSectorRow : Row
{
    public List<PlannedSpawn> Spawns { get; set; } = [];
    /// The ids of the players' cities whose surroundings were stocked with easy targets.
    public List<long> StockedCities { get; set; } = [];

    public sealed record PlannedSpawn(MapThingKind Kind, long Due);
}
