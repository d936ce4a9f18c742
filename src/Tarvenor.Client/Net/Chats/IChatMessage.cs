using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// <summary>A line as the server keeps it. Times are in milliseconds since 1970.</summary>
public interface IChatMessage
{
    string Uuid { get; }
    long UserId { get; }
    string Text { get; }
    long LastEdited { get; }
    long CreatedAt { get; }
    JsonNode? Metadata { get; }
    /// <summary>Additional data from the author's client.</summary>
    JsonNode? CustomGameData { get; }
}
