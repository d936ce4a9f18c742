using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Sales;

/// What a player has bought of an item on sale. Its key is the item's id.
[Table("discount")]
public sealed class SaleRow : Row
{
    /// Tells this sale from earlier ones.
    public long EndsAt { get; set; }
    public int Bought { get; set; }
}
