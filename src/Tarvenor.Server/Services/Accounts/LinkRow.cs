using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Accounts;

/// A linked sign-in of another provider. The key consists of provider and id.
[Table("link")]
public sealed class LinkRow : Row
{
    /// The only device on which the sign-in is accepted.
    public string Device { get; set; } = "";
}
