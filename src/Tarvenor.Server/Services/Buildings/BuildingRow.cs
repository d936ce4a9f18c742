using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Buildings;

/// A building in a player's city. The key is a number of its own, because the building can be moved to another slot.
[Table("building")]
public sealed class BuildingRow : Row
{
    public long Id { get; set; }
    public int Slot { get; set; }
    public Shr.BuildingType Type { get; set; }
    /// 0 during the first construction.
    public int Level { get; set; }
    public Shr.CityBuildingState State { get; set; } = Shr.CityBuildingState.CityBuildingState_IDLE;

    /// The end of the running construction or upgrade; 0 if there is none.
    public long DoneAt { get; set; }
    public long StartedAt { get; set; }
    public long Queue { get; set; }
    /// The costs of the running task, for the refund if it is cancelled.
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
