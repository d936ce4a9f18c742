using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AllianceShops;

/// The shop of an alliance. The row belongs to the world, and its key is the alliance's id.
[Table("alliance_shop")]
public sealed class ShopRow : Row
{
    /// The alliance's own money.
    public long Tokens { get; set; }
    /// The items that leaders have bought for the members.
    public Dictionary<string, int> Stock { get; set; } = [];
    /// Newest first.
    public List<ShopDeed> History { get; set; } = [];
}
