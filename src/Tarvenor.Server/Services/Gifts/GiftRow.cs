using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Gifts;

/// <summary>A gift that a member receives for an ally's success. It is deleted once it is claimed. The key is its id.</summary>
[Table("gift")]
public sealed class GiftRow : Row
{
    public long Id { get; set; }
    /// <summary>The type by which clients select the text.</summary>
    public string Type { get; set; } = "";
    public long ExpiresAt { get; set; }
    /// <summary>"RESOURCE" or "ITEM".</summary>
    public string Category { get; set; } = "";
    public string Content { get; set; } = "";
    public long Amount { get; set; }
}
