using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Sales;

/// <summary>The number of a reduced item that the player has bought. The key is the item's id.</summary>
[Table("discount")]
public sealed class SaleRow : Row
{
    /// <summary>Identifies the sale.</summary>
    public long EndsAt { get; set; }
    public int Bought { get; set; }
}
