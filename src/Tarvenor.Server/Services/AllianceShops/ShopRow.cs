using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.AllianceShops;

/// <summary>The shop of an alliance. The row belongs to the world, and its key is the alliance's id.</summary>
[Table("alliance_shop")]
public sealed class ShopRow : Row
{
    /// <summary>The alliance's own money.</summary>
    public long Tokens { get; set; }
    /// <summary>The items that leaders have bought for the members.</summary>
    public Dictionary<string, int> Stock { get; set; } = [];
    /// <summary>Newest first.</summary>
    public List<ShopDeed> History { get; set; } = [];
}
