using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>A linked sign-in of another provider. The key consists of provider and id.</summary>
[Table("link")]
public sealed class LinkRow : Row
{
    /// <summary>The only device on which the sign-in is accepted.</summary>
    public string Device { get; set; } = "";
}
