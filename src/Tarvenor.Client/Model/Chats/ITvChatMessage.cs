namespace Tarvenor.Model.Chats;

/// <summary>A line of a chat channel. Its text is as its author wrote it, markup included.</summary>
public interface ITvChatMessage
{
    /// <summary>Empty for lines of this client.</summary>
    string Id { get; }
    string ChannelName { get; }
    /// <summary>0 for the server, -1 for this client.</summary>
    int SenderId { get; }
    /// <summary>By this id a client knows its own lines when they come back.</summary>
    string CustomMessageId { get; }
    /// <summary>Seconds since 1970.</summary>
    int Timestamp { get; }
    string Text { get; }
    ChatPlayerInfo PlayerInfo { get; }
    UiChatMessageType Type { get; }
    /// <summary>What an automatic line is about.</summary>
    UiAutoChatMessageType AutoType { get; }

    /// <summary>Takes over the text of the same line.</summary>
    void UpdateMessageContent(ITvChatMessage other);
}
