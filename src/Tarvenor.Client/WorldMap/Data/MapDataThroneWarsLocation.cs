namespace Tarvenor.WorldMap.Data;

/// A contested place of the throne wars on the map.
public sealed class MapDataThroneWarsLocation : AbstractWmAreaOfInterest
{
    public string LocationId { get; set; } = "";
}
