/*
 * Holds one line of the chat, fixed at construction except for its text, which
 * UpdateMessageContent replaces when the server sends back an altered version.
 */
namespace Tarvenor.Model.Chats;

public sealed class TvChatMessage(
    string id, string channelName, int senderId, string customMessageId, int timestamp, string text,
    UiChatMessageType type, UiAutoChatMessageType autoType, ChatPlayerInfo playerInfo) : ITvChatMessage
{
    public string Id => id;
    public string ChannelName => channelName;
    public int SenderId => senderId;
    public string CustomMessageId => customMessageId;
    public int Timestamp => timestamp;
    public string Text { get; private set; } = text;
    public UiChatMessageType Type => type;
    public UiAutoChatMessageType AutoType => autoType;
    public ChatPlayerInfo PlayerInfo => playerInfo;

    public void UpdateMessageContent(ITvChatMessage other)
    {
        // Compares CustomMessageId and not Id, because an own line is created with an empty Id
        // while its echo bears the server's. A line with another CustomMessageId changes nothing.
        if (other.CustomMessageId == CustomMessageId) Text = other.Text;
    }
}
