using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Buildings;

/// A building of a player's city. Its key is its number, for it may move.
[Table("building")]
public sealed class BuildingRow : Row
{
    public long Id { get; set; }
    public int Slot { get; set; }
    public Shr.BuildingType Type { get; set; }
    /// 0 while it is built for the first time.
    public int Level { get; set; }
    public Shr.CityBuildingState State { get; set; } = Shr.CityBuildingState.CityBuildingState_IDLE;

    /// The work under way; 0 for none.
    public long DoneAt { get; set; }
    public long StartedAt { get; set; }
    public long Queue { get; set; }
    /// What it has cost, for the case that it is cancelled.
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
