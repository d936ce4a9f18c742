/*
 * Parses each chat frame, picks the handler by the method header and tells the service callbacks
 * about the player and the channel list. ChatDirector does the changes to the state and raises the
 * channel events. A new line takes a detour if its author is not in the channel: DeliverOrHold
 * requests the metadata and keeps the line, and Release delivers it once the answer has added the
 * user. Dispose drops held lines and resets the connected flag.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Tarvenor.Net.Sockets;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Tags;
using static Tarvenor.Net.Chats.ChatConstants;

namespace Tarvenor.Net.Chats;

/// <summary>Dispatches received chat frames. Lines whose author is unknown are held until the server has sent the author's metadata.</summary>
sealed class StompChatMessageReceiver(ChatService service, ChatState state)
{
    /// <summary>Limits the memory used if the server never sends the metadata.</summary>
    const int MOST_WAITING = 1000;

    /// <summary>
    /// Keeps what HandleSendMessageResponse needs, because the frame itself is not kept.
    /// </summary>
    readonly record struct OutgoingMessageHolder(string? Uuid, string ChannelName, JsonNode Payload);

    readonly ChatDirector m_director = new(state);
    /// <summary>
    /// In order of arrival, with lines of all channels and authors mixed.
    /// </summary>
    readonly List<OutgoingMessageHolder> m_waitUserMetadataResponseToForwardingSend = [];

    /// <summary>True once the server has sent the player's channels.</summary>
    public bool WasConnectedReceived { get; private set; }
    public IChatServiceCallbacks? Callbacks { get; set; }

    /// <summary>Logs and drops frames that cannot be parsed.</summary>
    public void ParseMessage(IStompMessage frame)
    {
        string? method = frame[CoreStompSocketConstants.HEADER_PLUGIN_METHOD], channel = frame[CoreStompSocketConstants.HEADER_TOPIC];
        // Only the connected frame may lack a channel, since it concerns all of them; it is
        // handled with an empty name.
        if (method == null || channel == null && method != METHOD_CONNECTED)
        {
            CoreLogger.Error(CoreChatLoggerEnum.CoreChat_Chat, "A frame lacks its method or its channel");
            return;
        }
        try
        {
            // A body that is the JSON literal null yields no node and is ignored without a log
            // entry.
            if (ChatJson.Parse(frame.Body) is { } payload) Handle(method, channel ?? "", frame[CoreStompSocketConstants.HEADER_UUID], payload);
        }
        catch (JsonException e)
        {
            CoreLogger.Error(CoreChatLoggerEnum.CoreChat_Chat, $"A frame \"{method}\" cannot be read: {e.Message}");
        }
    }

    public void Dispose()
    {
        m_waitUserMetadataResponseToForwardingSend.Clear();
        WasConnectedReceived = false;
    }

    void Handle(string method, string channel, string? uuid, JsonNode payload)
    {
        // Methods without a case are ignored.
        switch (method)
        {
            case METHOD_CONNECTED:
                // Set before the callbacks run, so that the flag is already true when
                // OnChatConnected asks for IsConnected.
                WasConnectedReceived = true;
                m_director.HandleConnectedResponse(payload);
                Callbacks?.OnChatConnected(state.AllChannelsNames);
                Callbacks?.OnPlayerUpdated(state.Player);
                break;
            case METHOD_GET_HISTORY:
                m_director.HandleGetHistoryResponse(channel, payload.Member("payload"));
                break;
            case METHOD_GET_USER_METADATA:
                // The director adds the user first; only then can the held lines be delivered with
                // a known author.
                Release(m_director.HandleGetUserMetadataResponse(channel, payload.Member("payload")).Id);
                break;
            case METHOD_SEND_MESSAGE:
                DeliverOrHold(new(uuid, channel, payload));
                break;
            case METHOD_UPDATE_MESSAGE:
                m_director.HandleUpdateMessageResponse(channel, payload);
                break;
            case METHOD_UPDATE_CHANNEL_METADATA:
                m_director.HandleUpdateChannelResponse(channel, payload.Member("metadata"));
                break;
            case METHOD_JOINED_CHANNEL:
                // Creates the channel if needed and stores its metadata, so OnChannelJoined can
                // already look it up.
                m_director.HandleUpdateChannelResponse(channel, payload.Member("channelMetadata"));
                Callbacks?.OnChannelJoined(channel);
                break;
            case METHOD_UPDATE_USER:
                m_director.HandleUpdateUserResponse(payload.Member("metadata"));
                Callbacks?.OnPlayerUpdated(state.Player);
                break;
            case METHOD_UPDATE_OTHER_USER:
                m_director.HandleUpdateOtherUserResponse(channel, payload);
                break;
            case METHOD_USER_JOINED:
                m_director.HandleUserJoinedResponse(channel, payload);
                break;
            // The condition does the work: it removes the users and raises their events for every
            // such frame. The body runs only if the local player was among them. Otherwise no
            // later case matches and nothing more happens.
            case METHOD_USER_LEFT when m_director.HandleUserLeftResponse(channel, payload):
                state.RemoveChannel(channel);
                Callbacks?.OnChannelLeft(channel);
                break;
            case METHOD_COMMAND_WHO:
                m_director.HandleWhoCommandResponse(channel, payload.Member("payload"));
                break;
        }
    }

    void DeliverOrHold(OutgoingMessageHolder line)
    {
        long author = line.Payload.Number("user");
        // Author 0 is the game itself, which has no metadata.
        if (author == 0 || state.GetChannel(line.ChannelName)?.GetUser(author) != null)
        {
            m_director.HandleSendMessageResponse(line.ChannelName, line.Uuid, line.Payload);
            return;
        }
        // Sent for each line of an unknown author, even if an earlier request is still open. With
        // 1000 lines waiting, the next one is not kept, but its author's metadata is still
        // requested.
        service.RequestUserMetadata(line.ChannelName, author);
        if (m_waitUserMetadataResponseToForwardingSend.Count < MOST_WAITING) m_waitUserMetadataResponseToForwardingSend.Add(line);
    }

    /// <summary>Delivers the held lines of one author, newest first.</summary>
    void Release(long author)
    {
        // Runs backwards so that RemoveAt does not shift entries still to be visited. With authors
        // 5, 8, 5 and a release of 5, index 2 is delivered, 1 is skipped and 0 is delivered.
        for (int i = m_waitUserMetadataResponseToForwardingSend.Count - 1; i >= 0; i--)
        {
            var line = m_waitUserMetadataResponseToForwardingSend[i];
            // Only the author is compared, so that author's lines in other channels are released
            // too.
            if (line.Payload.Number("user") != author) continue;
            // Removed before the check below, so a line that the history has already brought also
            // leaves the list.
            m_waitUserMetadataResponseToForwardingSend.RemoveAt(i);
            if (state.GetChannel(line.ChannelName)?.GetMessage(line.Uuid ?? "") != null) continue;         // the history has brought it meanwhile
            m_director.HandleSendMessageResponse(line.ChannelName, line.Uuid, line.Payload);
        }
    }
}
