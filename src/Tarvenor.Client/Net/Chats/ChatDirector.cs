using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// The client's copy of the chat: applies each received frame and notifies the callbacks of the channel.
sealed partial class ChatDirector(int maxAmountOfMessagesStoredInternally)
{
    readonly ChatUserVO m_player = new() { Metadata = new JsonObject() };
    readonly Dictionary<long, IChatUser> m_usersLookup = [];
    readonly OrderedDictionary<string, ChatChannel> m_channelsHandlers = [];
    readonly Dictionary<string, IChatChannelCallbacks> m_channelCallbacks = [];

    public IChatUser Player => m_player;
    public IReadOnlyList<string> AllChannelsNames => [.. m_channelsHandlers.Keys];

    public IChatUser? GetUser(long id) => m_usersLookup.GetValueOrDefault(id);
    public ChatChannel? GetChannel(string name) => m_channelsHandlers.GetValueOrDefault(name);

    /// Registrations survive `Dispose`.
    public void RegisterChannelCallback(string channelName, IChatChannelCallbacks callbacks) => m_channelCallbacks[channelName] = callbacks;
    public void UnregisterChannelCallback(string channelName) => m_channelCallbacks.Remove(channelName);

    public void RegisterPlayer(long id)
    {
        m_player.Id = id;
        m_player.SetIsConnected(true);
        m_usersLookup[id] = m_player;
    }

    public void RemoveChannel(string name)
    {
        if (!m_channelsHandlers.ContainsKey(name)) return;
        Raise(name, callbacks => callbacks.OnChannelDisposed(name));
        m_channelsHandlers.Remove(name);
    }

    public void Dispose()
    {
        m_usersLookup.Clear();
        m_channelsHandlers.Clear();
    }

    ChatChannel GetOrCreate(string name)
    {
        if (!m_channelsHandlers.TryGetValue(name, out var channel))
            m_channelsHandlers[name] = channel = new(name, maxAmountOfMessagesStoredInternally);
        return channel;
    }

    ChatUserVO AddOrUpdateUserInChannel(ChatChannel channel, JsonNode? payload, out bool wasAdded)
    {
        var known = channel.GetUser(payload.Number("id"));
        wasAdded = known == null;
        if (known != null)
        {
            if (ChatJson.IsSame(known.Metadata, payload.Member("metadata"))) return known;
            known.Metadata = payload.Member("metadata");
            Raise(channel, callbacks => callbacks.OnUserUpdated(known));
            return known;
        }
        var user = ChatUserVO.From(payload);
        m_usersLookup[user.Id] = user;
        channel.AddUser(user);
        return user;
    }

    void Raise(ChatChannel channel, Action<IChatChannelCallbacks> action) => Raise(channel.Name, action);

    void Raise(string channelName, Action<IChatChannelCallbacks> action)
    {
        if (m_channelCallbacks.TryGetValue(channelName, out var callbacks)) action(callbacks);
    }
}
