/*
 * Turns each parsed frame into changes of the shared ChatState and then raises the callbacks of
 * the channel concerned. StompChatMessageReceiver picks the method, and the private helper merges
 * history lines into a channel. Channels are looked up through GetOrCreate, so a frame that names
 * a new channel also creates it. State is changed before the matching event is raised, and
 * repeated data that changes nothing is mostly kept silent. Payloads are read leniently, so
 * missing members become defaults instead of exceptions.
 */
using System.Text.Json.Nodes;

namespace Tarvenor.Net.Chats;

/// <summary>Applies received frames to the state of the chat, with one method for each kind of frame.</summary>
sealed class ChatDirector(ChatState state)
{
    /// <summary>The player may have lost channels while the chat was away.</summary>
    public void HandleConnectedResponse(JsonNode payload)
    {
        state.Player.Name = payload.Member("userMetadata").Text(ChatUserVO.PUBLIC_NAME_FIELD);
        HandleUpdateUserResponse(payload.Member("userMetadata"));
        // The object is keyed by channel name and is taken as the complete list. With a and b
        // known and b and c received, a is removed, b is kept and c is created. If the member is
        // missing, the list counts as empty and all known channels are removed.
        var channels = payload.Member("channels") as JsonObject ?? [];
        foreach (string name in state.AllChannelsNames.Where(name => !channels.ContainsKey(name))) state.RemoveChannel(name);
        foreach (var (name, entry) in channels)
        {
            var channel = state.GetOrCreate(name);
            channel.Metadata = entry.Member("metadata");
            channel.AddUser(state.Player);
        }
    }

    public void HandleUpdateUserResponse(JsonNode? metadata)
    {
        state.Player.Metadata = metadata;
        state.Player.SetLastSeenToNow();
    }

    public void HandleGetHistoryResponse(string channelName, JsonNode? payload)
    {
        // The server's value replaces the local time that SetLastSeenToNow stored; -1 stands for
        // never.
        state.Player.LastSeen = payload.Number("lastSeen", -1);
        var channel = state.GetOrCreate(channelName);
        // Users come before messages, so a callback that receives the history can already look up
        // its authors.
        foreach (var user in payload.Elements("users")) state.AddOrUpdateUserInChannel(channel, user, out _);
        state.Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
        // ToList runs the merge at once, so the lines are stored even if no callback is
        // registered. Lines that changed raise OnMessageUpdated here, before OnHistoryUpdated.
        var messages = payload.Elements("messages").Select(line => AddOrUpdateMessage(channel, line)).ToList();
        state.Raise(channel, callbacks => callbacks.OnHistoryUpdated(messages));
    }

    public void HandleSendMessageResponse(string channelName, string? uuid, JsonNode payload)
    {
        var channel = state.GetOrCreate(channelName);
        // The id comes from the frame's header and the text from "message", whereas history lines
        // carry both in the line itself, with the text under "text".
        var message = ChatMessageVO.From(payload, uuid, "message", missingTime: 0);
        channel.AddMessage(message);
        state.Raise(channel, callbacks => callbacks.OnMessageReceived(message));
    }

    public void HandleUpdateMessageResponse(string channelName, JsonNode payload)
    {
        var channel = state.GetOrCreate(channelName);
        // An edit of a line that is not stored is ignored, and so is one that leaves the text as
        // it was.
        if (channel.GetMessage(payload.Text("uuid")) is not { } message || message.Text == payload.Text("message")) return;
        message.Text = payload.Text("message");
        state.Raise(channel, callbacks => callbacks.OnMessageUpdated(message));
    }

    public void HandleUserJoinedResponse(string channelName, JsonNode payload)
    {
        var channel = state.GetOrCreate(channelName);
        foreach (var entry in payload.Elements("users"))
        {
            var user = state.AddOrUpdateUserInChannel(channel, entry, out bool wasAdded);
            // Only users new to this channel raise OnUserJoined. The list event follows once after
            // the loop, however many users the frame names.
            if (wasAdded) state.Raise(channel, callbacks => callbacks.OnUserJoined(user));
            user.SetIsConnected(true);
        }
        state.Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
    }

    public IChatUser HandleGetUserMetadataResponse(string channelName, JsonNode? payload)
    {
        var channel = state.GetOrCreate(channelName);
        var user = state.AddOrUpdateUserInChannel(channel, payload, out bool wasAdded);
        user.SetIsConnected(true);
        if (wasAdded) state.Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
        return user;
    }

    /// <summary>Returns true if the local player has left.</summary>
    public bool HandleUserLeftResponse(string channelName, JsonNode payload)
    {
        var channel = state.GetOrCreate(channelName);
        // Ids that are not numbers become null and are skipped below, so ["7", "x"] removes user 7
        // only. The list is kept because the result needs it again.
        var ids = payload.Elements("userIds").Select(id => id?.AsNumber()).ToList();
        foreach (long? id in ids)
            if (id != null && channel.RemoveUser(id.Value) is { } user) state.Raise(channel, callbacks => callbacks.OnUserLeft(user));
        state.Raise(channel, callbacks => callbacks.OnUserListUpdated(channel.UsersVo));
        return ids.Contains(state.Player.Id);
    }

    public void HandleUpdateOtherUserResponse(string channelName, JsonNode payload)
    {
        var channel = state.GetOrCreate(channelName);
        // Unlike a join, this never creates a user: an id that the channel does not hold is
        // ignored.
        if (channel.GetUser(payload.Number("user")) is not { } user) return;
        user.Metadata = payload.Member("metadata");
        user.Name = user.Metadata.Text(ChatUserVO.PUBLIC_NAME_FIELD);
        state.Raise(channel, callbacks => callbacks.OnUserUpdated(user));
    }

    public void HandleWhoCommandResponse(string channelName, JsonNode? payload)
    {
        var channel = state.GetOrCreate(channelName);
        channel.ResetOnlineUsersList();
        // Ids that the channel does not know are skipped; the answer adds no users.
        foreach (var id in payload.Elements("userIds")) channel.GetUser(id?.AsNumber() ?? 0)?.SetIsConnected(true);
        if (channel.OnlineUsersVo is { Count: > 0 } online) state.Raise(channel, callbacks => callbacks.OnWhoCommandReceived(online));
    }

    public void HandleUpdateChannelResponse(string channelName, JsonNode? metadata)
    {
        // Must be read before GetOrCreate, which would make every channel look known. A channel
        // created here gets its metadata without an OnChannelUpdated event.
        bool wasKnown = state.GetChannel(channelName) != null;
        var channel = state.GetOrCreate(channelName);
        if (ChatJson.IsSame(channel.Metadata, metadata)) return;
        channel.Metadata = metadata;
        if (wasKnown) state.Raise(channel, callbacks => callbacks.OnChannelUpdated(channel));
    }

    IChatMessage AddOrUpdateMessage(ChatChannel channel, JsonNode? line)
    {
        var message = ChatMessageVO.From(line, line.Text("uuid"), "text", missingTime: -1);
        if (channel.GetMessage(message.Uuid) is not { } known)
        {
            channel.AddMessage(message);
            return message;
        }
        // An unchanged line returns the stored object without an event. Otherwise that same object
        // is changed in place, so references held by listeners show the new text.
        if (known.Text == message.Text && known.LastEdited == message.LastEdited && ChatJson.IsSame(known.Metadata, message.Metadata)) return known;
        (known.Text, known.LastEdited, known.Metadata) = (message.Text, message.LastEdited, message.Metadata);
        state.Raise(channel, callbacks => callbacks.OnMessageUpdated(known));
        return known;
    }
}
