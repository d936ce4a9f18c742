using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Items;

/// How many of one item a player has. Its key is the item's id.
[Table("item")]
public sealed class ItemRow : Row
{
    /// By which clients name it when they use it.
    public long Id { get; set; }
    public int Amount { get; set; }
}
