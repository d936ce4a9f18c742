using System.Text.Json;
using System.Text.Json.Nodes;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Tags;

namespace Tarvenor.Net.Chats;

sealed class ChatMessageVO : IChatMessage
{
    public required string Uuid { get; init; }
    public required long UserId { get; init; }
    public required string Text { get; set; }
    public required long LastEdited { get; set; }
    public required long CreatedAt { get; init; }
    public JsonNode? Metadata { get; set; }
    public JsonNode? CustomGameData { get; init; }

    /// <param name="uuid">From the frame's header, or from the line in a history. A missing id is replaced by a new one.</param>
    /// <param name="textField">The member that holds the text; new lines and history lines use different names.</param>
    public static ChatMessageVO From(JsonNode? line, string? uuid, string textField, long missingTime) => new()
    {
        Uuid = string.IsNullOrEmpty(uuid) ? Guid.NewGuid().ToString() : uuid,
        UserId = line.Number("user"),
        Text = line.Text(textField),
        LastEdited = line.Number("timestampEdited", missingTime),
        CreatedAt = line.Number("timestamp", missingTime),
        Metadata = line.Member("customData"),
        CustomGameData = ReadGameData(line.Member("customData").Text("customJsonDataString")),
    };

    static JsonNode? ReadGameData(string json)
    {
        if (json.Length == 0) return null;
        try
        {
            return ChatJson.Parse(json);
        }
        catch (JsonException e)
        {
            CoreLogger.Error(CoreChatLoggerEnum.CoreChat_Chat, $"error while parsing custom message data with error message {e.Message}");
            return null;
        }
    }
}
