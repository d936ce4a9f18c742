using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Gear;

/// One piece of gear that a player owns. Its key is its id.
[Table("gear")]
public sealed class GearRow : Row
{
    public long Id { get; set; }
    /// The id of its definition.
    public string Plan { get; set; } = "";
    /// The unique id of the guardian that it is bound to; 0 until it is worn for the first time.
    public long Guardian { get; set; }
    public bool IsWorn { get; set; }
    /// The factors that were rolled when it was made; 0.05 means 5 % more.
    public Dictionary<Shr.ModifierTarget, float> Bonuses { get; set; } = [];
}
