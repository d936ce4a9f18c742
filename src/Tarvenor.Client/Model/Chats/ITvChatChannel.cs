namespace Tarvenor.Model.Chats;

/// A channel of the chat, and what was said in it.
public interface ITvChatChannel
{
    string Name { get; }
    ChatChannelType Type { get; }
    /// Oldest first.
    List<ITvChatMessage> History { get; }
    /// False until the server has sent the earlier lines.
    bool HasHistory => true;
    int MessageCount => History.Count;
    ITvChatMessage? NewestChatMessage => History.Count > 0 ? History[^1] : null;
    IReadOnlyList<int> PlayerIds => [];
    /// Up to when the player has seen the channel, in seconds since 1970.
    int LastSeenTimestamp => 0;
    int NumUnreadMessages { get; }
    TvChatSpamProtectionSettings ChatSpamProtectionSettings => new();

    /// 0 is the oldest; none for a wrong index.
    ITvChatMessage? GetMessage(int index) => index >= 0 && index < History.Count ? History[index] : null;
}
