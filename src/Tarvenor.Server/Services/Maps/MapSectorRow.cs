using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Maps;

/// <summary>Exists once a sector has been populated. It contains the objects that are scheduled to appear.</summary>
[Table("map_sector")]
public sealed class MapSectorRow : Row
{
    public List<PlannedSpawn> Spawns { get; set; } = [];
    /// <summary>The ids of the players' cities around which easy targets have been placed.</summary>
    public List<long> StockedCities { get; set; } = [];

    public sealed record PlannedSpawn(MapThingKind Kind, long Due);
}
