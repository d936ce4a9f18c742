namespace Tarvenor.WorldMap.Data;

/// A city on the world map.
public sealed class MapDataCity : AbstractWmPointOfInterest
{
    public CityData CityData { get; set; } = new();
    public int PlayerId { get; set; } = -1;
    public int PalaceLevel { get; set; }
    public int AvatarId { get; set; } = -1;
    /// -1 outside of alliances.
    public int AllianceId { get; set; } = -1;
    public string AllianceName { get; set; } = "";
    public string AllianceTag { get; set; } = "";
    /// Of the player, or of his alliance.
    public bool IsAllied { get; set; }
}
