using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Gear;

/// The one task of a player's forge, from its start until it is claimed or cancelled.
[Table("crafting")]
public sealed class CraftingRow : Row
{
    public long Id { get; set; }
    /// The id of the gear's definition.
    public string Plan { get; set; } = "";
    public long StartedAt { get; set; }
    public long DoneAt { get; set; }
    /// What the task cost, for the refund on cancelling.
    public Dictionary<Shr.ResourceName, int> Paid { get; set; } = [];
}
