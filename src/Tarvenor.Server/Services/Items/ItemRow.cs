using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Items;

/// <summary>A stack of one item in a player's inventory. The key is the item's id.</summary>
[Table("item")]
public sealed class ItemRow : Row
{
    /// <summary>The number by which clients refer to the stack.</summary>
    public long Id { get; set; }
    public int Amount { get; set; }
}
