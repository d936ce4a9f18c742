namespace Tarvenor.Model.Chats;

/// A channel of the chat, and what was said in it.
public interface ITvChatChannel
{
    string Name { get; }
    ChatChannelType Type { get; }
    /// Oldest first.
    List<ITvChatMessage> History { get; }
    int NumUnreadMessages { get; }
}
