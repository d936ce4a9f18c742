using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Chats;

/// <summary>A chat message. The row belongs to the world, and its key is a sequence number, so the oldest message comes first.</summary>
[Table("chat")]
public sealed class ChatLineRow : Row
{
    public string Channel { get; set; } = "";
    public string Uuid { get; set; } = "";
    /// <summary>The player who wrote the message; 0 for the game.</summary>
    public long Author { get; set; }
    public string Text { get; set; } = "";
    /// <summary>Unix time in milliseconds.</summary>
    public long Time { get; set; }
    /// <summary>JSON from the author's client, which is sent to other clients unchanged.</summary>
    public string CustomData { get; set; } = "{}";
}
