namespace Tarvenor.WorldMap.Data;

/// A dungeon on the world map.
public sealed class MapDataDungeon : AbstractWmPointOfInterest
{
    public int Level { get; set; }
    /// When it closes, on the server's clock.
    public long ExpiresAt { get; set; }
    public bool LastApostate { get; set; }
}
