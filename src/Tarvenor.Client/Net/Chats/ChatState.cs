/*
 * Holds the chat's data in memory for ChatService, which reads it, and for ChatDirector, which
 * changes it. Channels are created on first mention, and events reach the callback registered
 * under the channel's name, if there is one.
 */
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// <summary>The channels and users that the client knows, and the callbacks that are notified of changes in a channel.</summary>
sealed class ChatState(int maxAmountOfMessagesStoredInternally)
{
    /// <summary>
    /// Covers all channels. A user who leaves a channel stays here until Dispose.
    /// </summary>
    readonly Dictionary<long, IChatUser> m_usersLookup = [];
    readonly OrderedDictionary<string, ChatChannel> m_channelsHandlers = [];
    /// <summary>
    /// Keyed by name and kept apart from the channels, so a callback can be registered before its
    /// channel exists.
    /// </summary>
    readonly Dictionary<string, IChatChannelCallbacks> m_channelCallbacks = [];

    public ChatUserVO Player { get; } = new() { Metadata = new JsonObject() };
    /// <summary>
    /// A copy in order of creation, so callers may remove channels while they loop over it.
    /// </summary>
    public IReadOnlyList<string> AllChannelsNames => [.. m_channelsHandlers.Keys];

    public IChatUser? GetUser(long id) => m_usersLookup.GetValueOrDefault(id);
    public ChatChannel? GetChannel(string name) => m_channelsHandlers.GetValueOrDefault(name);

    /// <summary>Registrations survive `Dispose`.</summary>
    public void RegisterChannelCallback(string channelName, IChatChannelCallbacks callbacks) => m_channelCallbacks[channelName] = callbacks;
    public void UnregisterChannelCallback(string channelName) => m_channelCallbacks.Remove(channelName);

    public void RegisterPlayer(long id)
    {
        Player.Id = id;
        Player.SetIsConnected(true);
        // Needed again after each Dispose, which empties the look-up but keeps the Player object.
        m_usersLookup[id] = Player;
    }

    public void RemoveChannel(string name)
    {
        if (!m_channelsHandlers.ContainsKey(name)) return;
        // Raised before the removal, so the callback can still look the channel up.
        Raise(name, callbacks => callbacks.OnChannelDisposed(name));
        m_channelsHandlers.Remove(name);
    }

    /// <summary>
    /// Raises no OnChannelDisposed, unlike RemoveChannel.
    /// </summary>
    public void Dispose()
    {
        m_usersLookup.Clear();
        m_channelsHandlers.Clear();
    }

    public ChatChannel GetOrCreate(string name)
    {
        if (!m_channelsHandlers.TryGetValue(name, out var channel))
            m_channelsHandlers[name] = channel = new(name, maxAmountOfMessagesStoredInternally);
        return channel;
    }

    /// <summary>
    /// Whether a user is known is decided per channel. A known user raises OnUserUpdated only if
    /// the metadata differs; a new one raises nothing, and the caller uses wasAdded to choose the
    /// event.
    /// </summary>
    public ChatUserVO AddOrUpdateUserInChannel(ChatChannel channel, JsonNode? payload, out bool wasAdded)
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

    public void Raise(ChatChannel channel, Action<IChatChannelCallbacks> action) => Raise(channel.Name, action);

    void Raise(string channelName, Action<IChatChannelCallbacks> action)
    {
        if (m_channelCallbacks.TryGetValue(channelName, out var callbacks)) action(callbacks);
    }
}
