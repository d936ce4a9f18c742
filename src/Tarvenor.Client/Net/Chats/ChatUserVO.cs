/*
 * Stores one chat user, including the local player, whose single object is changed in place as
 * frames arrive.
 */
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

sealed class ChatUserVO : IChatUser
{
    public const string PUBLIC_NAME_FIELD = "public_name";

    public long Id { get; set; }
    public string Name { get; set; } = "";
    public UserStatus Status { get; private set; }
    public long LastSeen { get; set; } = -1;
    public JsonNode? Metadata { get; set; }

    /// <summary>
    /// The status stays Unknown and LastSeen stays -1 until SetIsConnected is called.
    /// </summary>
    public static ChatUserVO From(JsonNode? user) =>
        new() { Id = user.Number("id"), Name = user.Member("metadata").Text(PUBLIC_NAME_FIELD), Metadata = user.Member("metadata") };

    /// <summary>
    /// Going offline also sets LastSeen to the current time.
    /// </summary>
    public void SetIsConnected(bool isConnected)
    {
        Status = isConnected ? UserStatus.Online : UserStatus.Offline;
        SetLastSeenToNow();
    }

    public void SetLastSeenToNow() => LastSeen = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
}
