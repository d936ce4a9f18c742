using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Chats;

/// A chat message. The row belongs to the world, and its key is a sequence number, so the oldest message comes first.
[Table("chat")]
public sealed class ChatLineRow : Row
{
    public string Channel { get; set; } = "";
    public string Uuid { get; set; } = "";
    /// The player who wrote the message; 0 for the game.
    public long Author { get; set; }
    public string Text { get; set; } = "";
    /// Unix time in milliseconds.
    public long Time { get; set; }
    /// JSON from the author's client, which is sent to other clients unchanged.
    public string CustomData { get; set; } = "{}";
}
