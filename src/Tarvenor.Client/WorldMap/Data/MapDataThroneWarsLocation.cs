namespace Tarvenor.WorldMap.Data;

/// A contested place of the throne wars on the map.
public sealed class MapDataThroneWarsLocation
{
    public long Id { get; set; }
    public string LocationId { get; set; } = "";
}
