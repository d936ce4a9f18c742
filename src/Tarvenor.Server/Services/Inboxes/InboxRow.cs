using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Inboxes;

/// <summary>A message in a player's mailbox. The key is its id. It is stored in encoded form, so that later changes of the game do not affect it.</summary>
public abstract class InboxRow : Row
{
    public bool IsRead { get; set; }
    /// <summary>The encoded header.</summary>
    public byte[] Header { get; set; } = [];
    /// <summary>The encoded content.</summary>
    public byte[] Body { get; set; } = [];
}
