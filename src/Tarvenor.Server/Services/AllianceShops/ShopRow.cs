using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AllianceShops;

/// The shop of an alliance, by whose id it is found among the world's rows.
[Table("alliance_shop")]
public sealed class ShopRow : Row
{
    /// The alliance's own money.
    public long Tokens { get; set; }
    /// What its leaders have bought for the members.
    public Dictionary<string, int> Stock { get; set; } = [];
    /// The newest first.
    public List<ShopDeed> History { get; set; } = [];
}
