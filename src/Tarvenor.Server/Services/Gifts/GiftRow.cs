using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Gifts;

/// A gift that a member receives for an ally's success. It is deleted once it is claimed. The key is its id.
[Table("gift")]
public sealed class GiftRow : Row
{
    public long Id { get; set; }
    /// The type by which clients select the text.
    public string Type { get; set; } = "";
    public long ExpiresAt { get; set; }
    /// "RESOURCE" or "ITEM".
    public string Category { get; set; } = "";
    public string Content { get; set; } = "";
    public long Amount { get; set; }
}
