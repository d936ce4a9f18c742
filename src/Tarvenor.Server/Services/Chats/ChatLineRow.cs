using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Chats;

/// A line of a chat channel. Belongs to the world; its key is its number, so the oldest come first.
[Table("chat")]
public sealed class ChatLineRow : Row
{
    public string Channel { get; set; } = "";
    public string Uuid { get; set; } = "";
    /// The player who wrote it; 0 for the game.
    public long Author { get; set; }
    public string Text { get; set; } = "";
    /// Milliseconds since 1970.
    public long Time { get; set; }
    /// JSON that the author's client added. Other clients get it unchanged.
    public string CustomData { get; set; } = "{}";
}
