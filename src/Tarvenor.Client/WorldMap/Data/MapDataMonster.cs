namespace Tarvenor.WorldMap.Data;

/// A beast on the world map, waiting for hunters.
public sealed class MapDataMonster : AbstractWmPointOfInterest
{
    /// The guardian whose kind it is.
    public string Type { get; set; } = "";
    public int Level { get; set; }
    public int Tier { get; set; }
    /// 0..100
    public double HealthPercentage { get; set; }
    /// When it leaves, on the server's clock.
    public long ExpiresAt { get; set; }
    /// Its body becomes a place where worship can be gathered.
    public bool BecomesShrine { get; set; }
}
