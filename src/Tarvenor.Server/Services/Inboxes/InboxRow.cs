using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Inboxes;

/// A message in a player's box, keyed by its id. It is stored as it was written, so later changes of the game never change what it tells.
public abstract class InboxRow : Row
{
    public bool IsRead { get; set; }
    /// The encoded header.
    public byte[] Header { get; set; } = [];
    /// The encoded content.
    public byte[] Body { get; set; } = [];
}
