using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Gear;

/// <summary>The one task of a player's forge, from its start until it is claimed or cancelled.</summary>
[Table("crafting")]
public sealed class CraftingRow : Row
{
    public long Id { get; set; }
    /// <summary>The id of the gear's definition.</summary>
    public string Plan { get; set; } = "";
    public long StartedAt { get; set; }
    public long DoneAt { get; set; }
    /// <summary>What the task cost, for the refund on cancelling.</summary>
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
