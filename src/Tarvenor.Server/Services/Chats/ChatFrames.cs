/*
 * Builds the JSON bodies and STOMP headers of what the chat sends; delivery is left to `ChatRoom`,
 * which queues the finished frames. The public factories assemble a body, partly through small
 * helpers for users, channels and lines, and `Message` turns it into bytes with headers. Frames
 * about persons read names and ranks at the moment of the call, so an old line is shown with its
 * author's present data. Nothing here changes stored data.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tarvenor.Server.Core.Doors;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Chats;

/// <summary>Creates the frames for chat clients.</summary>
sealed class ChatFrames(ChatBook chat, AllianceBook alliances, AllianceNews people, PlayerBook players)
{
    /// <summary>
    /// Frames with `RPC` answer a request that came with the same plugin and method.
    /// </summary>
    const string CHAT = "chat", RPC = "chat/rpc";

    /// <summary>Does not escape non-ASCII characters, which would make a history several times as long.</summary>
    static readonly JsonSerializerOptions s_compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Returns true for players and for bots.</summary>
    public bool Knows(long person) => players.Exists(person) || alliances.IsBot(person);

    /// <summary>
    /// The topic is empty because this frame concerns all of the player's channels, so `Message`
    /// omits the topic header.
    /// </summary>
    public StompFrame Connected(long player) => Message(CHAT, "connected", "", new()
    {
        ["userMetadata"] = MetadataOf(player),
        ["channels"] = new JsonObject(chat.ChannelsOf(player)
            .Select(name => KeyValuePair.Create<string, JsonNode?>(name, new JsonObject { ["metadata"] = Channel(name) }))),
    });

    /// <summary>Clients cache the members of a channel, so changes of names, portraits and ranks are sent to them.</summary>
    public StompFrame Update(string channel, long person) =>
        Message(CHAT, "update-other-user-metadata", channel, new() { ["user"] = person, ["metadata"] = MetadataOf(person) });

    /// <summary>
    /// A live line carries its text as `message` and its UUID in a header, while `Remembered` puts
    /// them into the body as `text` and `uuid`. Keep both in step when a line gains a field.
    /// </summary>
    public static StompFrame Said(ChatLineRow line)
    {
        var body = Stamp(line);
        body["message"] = line.Text;
        return Message(CHAT, "send", line.Channel, body, ("X-UUID", line.Uuid));
    }

    public StompFrame History(string channel)
    {
        // The list is read twice below, once for the authors and once for the messages.
        var lines = chat.LinesOf(channel).ToList();
        // Each author is listed once: lines by 7, 7 and 9 give two users and three messages. An
        // author whom `Knows` rejects gets no user entry, but the lines stay in the history.
        return Message(RPC, "get-history", channel, Payload(new()
        {
            ["users"] = new JsonArray([.. lines.Select(line => line.Author).Distinct().Where(Knows).Select(User)]),
            ["messages"] = new JsonArray([.. lines.Select(Remembered)]),
            ["lastSeen"] = 0,
        }));
    }

    public StompFrame Metadata(string channel, long player) => Message(RPC, "get-user-metadata", channel, Payload(User(player)));

    public static StompFrame Who(string channel, IEnumerable<long> online) => Message(CHAT, "who", channel, Payload(new() { ["userIds"] = Ids(online) }));

    public static StompFrame Joined(string channel) => Message(CHAT, "joined-channel", channel, new() { ["channelMetadata"] = Channel(channel) });

    public static StompFrame Left(string channel, long player) => Message(CHAT, "user-left", channel, new() { ["userIds"] = Ids([player]) });

    JsonObject User(long player) => new() { ["id"] = player, ["metadata"] = MetadataOf(player) };

    JsonObject MetadataOf(long person)
    {
        var info = people.Info(person);
        var metadata = new JsonObject
        {
            ["public_name"] = info.name,
            ["public_nickname"] = info.name,
            ["public_avatar"] = info.avatar,
            ["public_vipLevel"] = info.vipLevel,
        };
        // Outside an alliance the key is missing altogether, so no rank is sent, not even 0.
        if (info.alliance != null) metadata["public_allianceRank"] = (int)info.allianceRank;
        return metadata;
    }

    static JsonNode Remembered(ChatLineRow line)
    {
        var body = Stamp(line);
        body["text"] = line.Text;
        body["uuid"] = line.Uuid;
        return body;
    }

    /// <summary>
    /// Parsing nests the custom data as JSON instead of sending it as a quoted string. It throws
    /// for invalid JSON, so rows must hold valid text, which `ChatRoom` ensures by serializing an
    /// object. The new node matters too, because a `JsonNode` can have only one parent.
    /// </summary>
    static JsonObject Stamp(ChatLineRow line) =>
        new() { ["user"] = line.Author, ["timestamp"] = line.Time, ["timestampEdited"] = 0, ["customData"] = JsonNode.Parse(line.CustomData) };

    static JsonObject Channel(string name) => new() { ["public_type"] = ChatBook.TypeOf(name) };
    static JsonArray Ids(IEnumerable<long> players) => new([.. players.Select(id => (JsonNode)id)]);
    static JsonObject Payload(JsonObject content) => new() { ["payload"] = content };

    static StompFrame Message(string plugin, string method, string topic, JsonObject body, params (string, string)[] more)
    {
        // The content length counts bytes, not characters: an unescaped "é" is one character but
        // two bytes. The body is therefore encoded before the headers are built.
        byte[] bytes = Encoding.UTF8.GetBytes(body.ToJsonString(s_compact));
        return new("MESSAGE",
        [
            ("subscription", "sub-0"),
            ("destination", "/queue/"),
            ("message-id", Guid.NewGuid().ToString()),
            ("X-SocketServer-Plugin", plugin),
            ("X-SocketServer-Method", method),
            .. topic.Length > 0 ? [("X-SocketServer-Topic", topic)] : Array.Empty<(string, string)>(),
            .. more,
            ("content-length", $"{bytes.Length}"),
        ], bytes);
    }
}
