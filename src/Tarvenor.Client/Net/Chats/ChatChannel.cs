/*
 * Keeps the state of one chat channel for ChatDirector, which fills it from server frames and
 * passes its lists to callbacks. Messages are held twice, in a queue for their age and in a lookup
 * by uuid, and AddMessage must change both together.
 */
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// <summary>A channel with its users and its newest lines.</summary>
sealed class ChatChannel(string name, int maxAmountOfMessagesToStore) : IChatChannel
{
    readonly OrderedDictionary<long, ChatUserVO> m_usersVoLookup = [];
    readonly Dictionary<string, ChatMessageVO> m_messagesVoLookup = [];
    readonly Queue<ChatMessageVO> m_messagesHistoryReference = [];

    public string Name => name;
    public JsonNode? Metadata { get; set; } = new JsonObject();

    /// <summary>
    /// Each read builds a new list, so a caller's copy does not change when users come or go.
    /// </summary>
    public IReadOnlyList<IChatUser> UsersVo => [.. m_usersVoLookup.Values];
    public IReadOnlyList<IChatUser> OnlineUsersVo => [.. m_usersVoLookup.Values.Where(user => user.Status == UserStatus.Online)];
    /// <summary>The oldest first.</summary>
    public IReadOnlyList<IChatMessage> MessagesVo => [.. m_messagesHistoryReference];

    public ChatUserVO? GetUser(long id) => m_usersVoLookup.GetValueOrDefault(id);
    public ChatMessageVO? GetMessage(string uuid) => m_messagesVoLookup.GetValueOrDefault(uuid);

    public void AddUser(ChatUserVO user) => m_usersVoLookup[user.Id] = user;

    public ChatUserVO? RemoveUser(long id)
    {
        if (!m_usersVoLookup.Remove(id, out var user)) return null;
        // The caller and other channels may hold the same user object, so it is marked as
        // disconnected even though it leaves this list.
        user.SetIsConnected(false);
        return user;
    }

    public void ResetOnlineUsersList()
    {
        foreach (var user in m_usersVoLookup.Values)
            if (user.Status == UserStatus.Online) user.SetIsConnected(false);
    }

    public void AddMessage(ChatMessageVO message)
    {
        // Makes room first: with a limit of 3, the fourth message pushes the oldest out of both
        // collections. The limit must be at least 1, as Dequeue throws on an empty queue.
        if (m_messagesHistoryReference.Count >= maxAmountOfMessagesToStore) m_messagesVoLookup.Remove(m_messagesHistoryReference.Dequeue().Uuid);
        m_messagesVoLookup[message.Uuid] = message;
        m_messagesHistoryReference.Enqueue(message);
    }
}
