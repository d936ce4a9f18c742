namespace Tarvenor.Model.Chats;

/// <summary>A channel of the chat, and what was said in it.</summary>
public interface ITvChatChannel
{
    string Name { get; }
    ChatChannelType Type { get; }
    /// <summary>Oldest first.</summary>
    List<ITvChatMessage> History { get; }
    /// <summary>False until the server has sent the earlier lines.</summary>
    bool HasHistory => true;
    int MessageCount => History.Count;
    ITvChatMessage? NewestChatMessage => History.Count > 0 ? History[^1] : null;
    IReadOnlyList<int> PlayerIds => [];
    /// <summary>Up to when the player has seen the channel, in seconds since 1970.</summary>
    int LastSeenTimestamp => 0;
    int NumUnreadMessages { get; }
    TvChatSpamProtectionSettings ChatSpamProtectionSettings => new();

    /// <summary>0 is the oldest; none for a wrong index.</summary>
    ITvChatMessage? GetMessage(int index) => index >= 0 && index < History.Count ? History[index] : null;
}
