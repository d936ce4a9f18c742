using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Sales;

/// The number of a reduced item that the player has bought. The key is the item's id.
[Table("discount")]
public sealed class SaleRow : Row
{
    /// Identifies the sale.
    public long EndsAt { get; set; }
    public int Bought { get; set; }
}
