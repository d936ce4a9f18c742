using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// A sign-in of another provider that leads to a player. Its key names provider and id.
[Table("link")]
public sealed class LinkRow : Row
{
    /// The only one on which the sign-in is accepted.
    public string Device { get; set; } = "";
}
