using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Gifts;

/// Something that a member gets because an ally was successful. It is gone once it is claimed. The key is the id.
[Table("gift")]
public sealed class GiftRow : Row
{
    public long Id { get; set; }
    /// Names the text that clients show.
    public string Type { get; set; } = "";
    public long ExpiresAt { get; set; }
    /// "RESOURCE" or "ITEM".
    public string Category { get; set; } = "";
    public string Content { get; set; } = "";
    public long Amount { get; set; }
}
