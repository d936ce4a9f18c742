namespace Tarvenor.WorldMap.Data;

/// A place on the map where marches gather a resource. Times are those of the server's clock.
public sealed class MapDataFarmingGround : AbstractWmPointOfInterest
{
    public WmResourceType ResourceType { get; set; }
    public long CurrentAmount { get; set; }
    public int Level { get; set; }
    /// Who gathers here; none if nobody does.
    public string? Occupier { get; set; }
    public string? AllianceTag { get; set; }
    public int OccupierId { get; set; } = -1;
    public long OccupierMarchId { get; set; } = -1;
    public long OccupiedSince { get; set; }
    public long OccupiedUntil { get; set; }
    public int GatherPerSecond { get; set; }
    public long ExpiresAt { get; set; }

    public bool IsOccupied => !string.IsNullOrEmpty(Occupier);
    public bool IsDepleted => CurrentAmount < 1;
}
