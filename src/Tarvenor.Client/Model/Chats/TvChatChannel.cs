/*
 * Holds one channel's lines, its players and its unread count. AddOutboundMessage puts an own line
 * into History and also into a waiting list. When the echo comes, TvChatModel takes the line off
 * that list by its CustomMessageId, so that it is not shown twice. After a broken connection,
 * TakeOutboundMessages hands over what still waits.
 */
using Tarvenor.Net.Chats;

namespace Tarvenor.Model.Chats;

/// <summary>Keeps the lines of a channel. Own lines are shown at once and wait for their echo from the server.</summary>
public sealed class TvChatChannel(string name, ChatChannelType type) : ITvChatChannel
{
    readonly List<ITvChatMessage> m_outboundMessages = [];
    readonly List<int> m_playerIds = [];

    public string Name => name;
    public ChatChannelType Type => type;
    public List<ITvChatMessage> History { get; private set; } = [];
    public bool HasHistory { get; private set; }
    public IReadOnlyList<int> PlayerIds => m_playerIds;
    /// <summary>
    /// Moving the mark also recounts. The new value is passed as an argument because the count is
    /// computed before the field is assigned.
    /// </summary>
    public int LastSeenTimestamp { get; set => (field, NumUnreadMessages) = (value, CountUnread(value)); }
    public int NumUnreadMessages { get; private set; }
    public TvChatSpamProtectionSettings ChatSpamProtectionSettings { get; set; } = new();

    public static TvChatChannel CreateFromCoreChatChannel(IChatChannel channel) => new(channel.Name, channel.Metadata.Text("public_type") switch
    {
        "alliance" => ChatChannelType.Alliance,
        "global" => ChatChannelType.Global,
        _ => ChatChannelType.None,
    });

    /// <summary>
    /// Own lines that are not in the new list vanish from History but go on waiting for their echo.
    /// TvChatModel.Receive checks for this and then adds the echo as a new line.
    /// </summary>
    public void SetHistory(List<ITvChatMessage> messages)
    {
        (History, HasHistory) = (messages, true);
        NumUnreadMessages = CountUnread(LastSeenTimestamp);
    }

    public void AddMessage(ITvChatMessage message)
    {
        History.Add(message);
        // Removes at most one line, the oldest, so a list already over the limit keeps its length
        // and does not shrink to it.
        if (History.Count > TvChatModel.MAXIMUM_HISTORY_SIZE_CLIENT) History.RemoveAt(0);
        NumUnreadMessages = CountUnread(LastSeenTimestamp);
    }

    public void AddOutboundMessage(ITvChatMessage message)
    {
        AddMessage(message);
        // Without a CustomMessageId no echo could be matched, so such a line is shown but does not
        // wait.
        if (message.CustomMessageId.Length > 0) m_outboundMessages.Add(message);
    }

    /// <summary>The own line whose echo this is, which waits no longer.</summary>
    public ITvChatMessage? TakeOutboundMessage(ITvChatMessage echo)
    {
        int index = echo.CustomMessageId.Length == 0 ? -1 : m_outboundMessages.FindIndex(own => own.CustomMessageId == echo.CustomMessageId);
        if (index < 0) return null;
        var message = m_outboundMessages[index];
        m_outboundMessages.RemoveAt(index);
        return message;
    }

    /// <summary>All own lines that still wait. No echo will come for them.</summary>
    public List<ITvChatMessage> TakeOutboundMessages()
    {
        // Copied before Clear, which would otherwise empty the returned list as well.
        List<ITvChatMessage> messages = [.. m_outboundMessages];
        m_outboundMessages.Clear();
        return messages;
    }

    public void AddPlayer(int playerId)
    {
        if (!m_playerIds.Contains(playerId)) m_playerIds.Add(playerId);
    }

    public void RemovePlayer(int playerId) => m_playerIds.Remove(playerId);

    /// <summary>
    /// Cuts from the front, where the oldest lines are. Math.Max gives 0 for a short history, since
    /// RemoveRange throws on a negative count.
    /// </summary>
    public void ReduceHistory() => History.RemoveRange(0, Math.Max(0, History.Count - TvChatModel.MAXIMUM_HISTORY_SIZE_SERVER));

    /// <summary>
    /// The comparison is strict: with the mark at 100, lines at 90, 100 and 110 give one unread
    /// line.
    /// </summary>
    int CountUnread(int lastSeen) => History.Count(message => message.Timestamp > lastSeen);
}
