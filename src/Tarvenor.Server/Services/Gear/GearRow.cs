using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Gear;

/// <summary>One piece of gear that a player owns. Its key is its id.</summary>
[Table("gear")]
public sealed class GearRow : Row
{
    public long Id { get; set; }
    /// <summary>The id of its definition.</summary>
    public string Plan { get; set; } = "";
    /// <summary>The unique id of the guardian that it is bound to; 0 until it is worn for the first time.</summary>
    public long Guardian { get; set; }
    public bool IsWorn { get; set; }
    /// <summary>The factors that were rolled when it was made; 0.05 means 5 % more.</summary>
    public Dictionary<Shr.ModifierTarget, float> Bonuses { get; set; } = [];
}
