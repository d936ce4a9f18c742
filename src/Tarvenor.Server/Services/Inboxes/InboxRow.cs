using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Inboxes;

/// A message in a player's mailbox. The key is its id. It is stored in encoded form, so that later changes of the game do not affect it.
public abstract class InboxRow : Row
{
    public bool IsRead { get; set; }
    /// The encoded header.
    public byte[] Header { get; set; } = [];
    /// The encoded content.
    public byte[] Body { get; set; } = [];
}
