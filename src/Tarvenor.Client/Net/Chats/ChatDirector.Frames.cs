/*
 * Applies the frames of the chat server to the channels and the local player. Most methods take a
 * channel name, get the channel with GetOrCreate, store the payload in it, and then inform that
 * channel's callbacks through Raise. Storing comes first, so that callbacks read the new state.
 * Users and messages that are already known are updated in place, so references that listeners
 * hold stay valid.
 */
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// One method for each kind of frame.
sealed partial class ChatDirector
{
    public void HandleConnectedResponse(JsonNode payload)
    {
        // The same m_player object is added to each channel below, so a later change of its
        // metadata shows in all of them. If the payload has no channels object, only the player is
        // updated.
        m_player.Name = payload.Member("userMetadata").Text(ChatUserVO.PUBLIC_NAME_FIELD);
        HandleUpdateUserResponse(payload.Member("userMetadata"));
        foreach (var (name, entry) in payload.Member("channels") as JsonObject ?? [])
        {
            var channel = GetOrCreate(name);
            channel.Metadata = entry.Member("metadata");
            channel.AddUser(m_player);
        }
    }

    public void HandleUpdateUserResponse(JsonNode? metadata)
    {
        m_player.Metadata = metadata;
        m_player.SetLastSeenToNow();
    }

    public void HandleGetHistoryResponse(string channelName, JsonNode? payload)
    {
        // A missing value gives −1.
        m_player.LastSeen = payload.Number("lastSeen", -1);
        var channel = GetOrCreate(channelName);
        // Users are stored and announced before the messages, so that a callback that receives the
        // history can already look up who is in the channel.
        foreach (var user in payload.Elements("users")) AddOrUpdateUserInChannel(channel, user, out _);
        Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
        // ToList runs AddOrUpdateMessage once per line, before the callback. A lazy sequence would
        // repeat the updates each time a listener walks through it. Known lines that have changed
        // raise OnMessageUpdated here, ahead of OnHistoryUpdated.
        var messages = payload.Elements("messages").Select(line => AddOrUpdateMessage(channel, line)).ToList();
        Raise(channel, callbacks => callbacks.OnHistoryUpdated(messages));
    }

    public void HandleSendMessageResponse(string channelName, string? uuid, JsonNode payload)
    {
        var channel = GetOrCreate(channelName);
        // The text is under "message" in this frame but under "text" in the history, and a missing
        // time becomes 0 here but −1 there.
        var message = ChatMessageVO.From(payload, uuid, "message", missingTime: 0);
        channel.AddMessage(message);
        Raise(channel, callbacks => callbacks.OnMessageReceived(message));
    }

    public void HandleUpdateMessageResponse(string channelName, JsonNode payload)
    {
        var channel = GetOrCreate(channelName);
        // Nothing is raised if the message is unknown, for example because newer ones have pushed
        // it out of the store, or if its text is unchanged.
        if (channel.GetMessage(payload.Text("uuid")) is not { } message || message.Text == payload.Text("message")) return;
        message.Text = payload.Text("message");
        Raise(channel, callbacks => callbacks.OnMessageUpdated(message));
    }

    public void HandleUserJoinedResponse(string channelName, JsonNode payload)
    {
        var channel = GetOrCreate(channelName);
        foreach (var entry in payload.Elements("users"))
        {
            var user = AddOrUpdateUserInChannel(channel, entry, out bool wasAdded);
            if (wasAdded) Raise(channel, callbacks => callbacks.OnUserJoined(user));
            user.SetIsConnected(true);
        }
        // Raised once per frame: with three users, two of them new, OnUserJoined comes twice and
        // this once.
        Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
    }

    public IChatUser HandleGetUserMetadataResponse(string channelName, JsonNode? payload)
    {
        var channel = GetOrCreate(channelName);
        var user = AddOrUpdateUserInChannel(channel, payload, out bool wasAdded);
        user.SetIsConnected(true);
        // A known user is refreshed and returned without a new user list.
        if (wasAdded) Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
        return user;
    }

    /// Returns true if the local player has left.
    public bool HandleUserLeftResponse(string channelName, JsonNode payload)
    {
        var channel = GetOrCreate(channelName);
        // Made into a list because it is read twice. With ids 7 and 9, of which the channel knows
        // only 7, OnUserLeft is raised once.
        var ids = payload.Elements("userIds").Select(id => id?.AsNumber()).ToList();
        foreach (long? id in ids)
            if (id != null && channel.RemoveUser(id.Value) is { } user) Raise(channel, callbacks => callbacks.OnUserLeft(user));
        Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
        // Depends on the ids in the frame, not on who was removed, so it is also true if the
        // channel did not hold the local player.
        return ids.Contains(m_player.Id);
    }

    public void HandleUpdateOtherUserResponse(string channelName, JsonNode payload)
    {
        var channel = GetOrCreate(channelName);
        if (channel.GetUser(payload.Number("user")) is not { } user) return;
        // Set before the name, which is read from the new metadata.
        user.Metadata = payload.Member("metadata");
        user.Name = user.Metadata.Text(ChatUserVO.PUBLIC_NAME_FIELD);
        Raise(channel, callbacks => callbacks.OnUserUpdated(user));
    }

    public void HandleWhoCommandResponse(string channelName, JsonNode? payload)
    {
        var channel = GetOrCreate(channelName);
        // The frame names only those who are online, so everyone is set offline first; a user it
        // leaves out stays offline. If nobody is online afterwards, no callback is raised.
        channel.ResetOnlineUsersList();
        foreach (var id in payload.Elements("userIds")) channel.GetUser(id?.AsNumber() ?? 0)?.SetIsConnected(true);
        if (channel.OnlineUsersVo is { Count: > 0 } online) Raise(channel, callbacks => callbacks.OnWhoCommandReceived(online));
    }

    public void HandleUpdateChannelResponse(string channelName, JsonNode? metadata)
    {
        // Must be read before GetOrCreate, which may add the channel. A new channel takes its
        // metadata silently; OnChannelUpdated is for channels that were known and differ.
        bool wasKnown = m_channelsHandlers.ContainsKey(channelName);
        var channel = GetOrCreate(channelName);
        if (ChatJson.IsSame(channel.Metadata, metadata)) return;
        channel.Metadata = metadata;
        if (wasKnown) Raise(channel, callbacks => callbacks.OnChannelUpdated(channel));
    }

    /// <summary>
    /// Returns the stored object for a known uuid, not the newly parsed one, so that history and
    /// earlier callbacks share one instance. A history that is loaded twice without changes adds
    /// nothing and raises no OnMessageUpdated.
    /// </summary>
    IChatMessage AddOrUpdateMessage(ChatChannel channel, JsonNode? line)
    {
        var message = ChatMessageVO.From(line, line.Text("uuid"), "text", missingTime: -1);
        if (channel.GetMessage(message.Uuid) is not { } known)
        {
            channel.AddMessage(message);
            return message;
        }
        if (known.Text == message.Text && known.LastEdited == message.LastEdited && ChatJson.IsSame(known.Metadata, message.Metadata)) return known;
        (known.Text, known.LastEdited, known.Metadata) = (message.Text, message.LastEdited, message.Metadata);
        Raise(channel, callbacks => callbacks.OnMessageUpdated(known));
        return known;
    }
}
