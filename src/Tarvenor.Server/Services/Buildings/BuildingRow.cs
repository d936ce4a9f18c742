using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Buildings;

/// <summary>A building in a player's city. The key is a number of its own, because the building can be moved to another slot.</summary>
[Table("building")]
public sealed class BuildingRow : Row
{
    public long Id { get; set; }
    public int Slot { get; set; }
    public Shr.BuildingType Type { get; set; }
    /// <summary>0 during the first construction.</summary>
    public int Level { get; set; }
    public Shr.CityBuildingState State { get; set; } = Shr.CityBuildingState.CityBuildingState_IDLE;

    /// <summary>The end of the running construction or upgrade; 0 if there is none.</summary>
    public long DoneAt { get; set; }
    public long StartedAt { get; set; }
    public long Queue { get; set; }
    /// <summary>The costs of the running task, for the refund if it is cancelled.</summary>
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
