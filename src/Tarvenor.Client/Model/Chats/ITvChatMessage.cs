namespace Tarvenor.Model.Chats;

/// A line of a chat channel. Its text is as its author wrote it, markup included.
public interface ITvChatMessage
{
    /// Empty for lines of this client.
    string Id { get; }
    string ChannelName { get; }
    /// 0 for the server, -1 for this client.
    int SenderId { get; }
    /// By this id a client knows its own lines when they come back.
    string CustomMessageId { get; }
    /// Seconds since 1970.
    int Timestamp { get; }
    string Text { get; }
    ChatPlayerInfo PlayerInfo { get; }
    UiChatMessageType Type { get; }
    /// What an automatic line is about.
    UiAutoChatMessageType AutoType { get; }

    /// Takes over the text of the same line.
    void UpdateMessageContent(ITvChatMessage other);
}
