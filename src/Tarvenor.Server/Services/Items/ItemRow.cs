using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Items;

/// A stack of one item in a player's inventory. The key is the item's id.
[Table("item")]
public sealed class ItemRow : Row
{
    /// The number by which clients refer to the stack.
    public long Id { get; set; }
    public int Amount { get; set; }
}
