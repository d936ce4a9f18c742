using System.Text.Json;
using System.Text.Json.Nodes;
using Tarvenor.Net.Sockets;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Tags;
using static Tarvenor.Net.Chats.ChatConstants;

namespace Tarvenor.Net.Chats;

/// Dispatches received chat frames. Lines whose author is unknown are held until the server has sent the author's metadata.
sealed class StompChatMessageReceiver(ChatService service, ChatDirector director)
{
    /// Limits the memory used if the server never sends the metadata.
    const int MOST_WAITING = 1000;

    readonly record struct OutgoingMessageHolder(string? Uuid, string ChannelName, JsonNode Payload);

    readonly List<OutgoingMessageHolder> m_waitUserMetadataResponseToForwardingSend = [];

    /// True once the server has sent the player's channels.
    public bool WasConnectedReceived { get; private set; }
    public IChatServiceCallbacks? Callbacks { get; set; }

    /// Logs and drops frames that cannot be parsed.
    public void ParseMessage(IStompMessage frame)
    {
        string? method = frame[CoreStompSocketConstants.HEADER_PLUGIN_METHOD], channel = frame[CoreStompSocketConstants.HEADER_TOPIC];
        if (method == null || channel == null && method != METHOD_CONNECTED)
        {
            CoreLogger.Error(CoreChatLoggerEnum.CoreChat_Chat, "A frame lacks its method or its channel");
            return;
        }
        try
        {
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
        switch (method)
        {
            case METHOD_CONNECTED:
                WasConnectedReceived = true;
                director.HandleConnectedResponse(payload);
                Callbacks?.OnChatConnected(director.AllChannelsNames);
                Callbacks?.OnPlayerUpdated(director.Player);
                break;
            case METHOD_GET_HISTORY:
                director.HandleGetHistoryResponse(channel, payload.Member("payload"));
                break;
            case METHOD_GET_USER_METADATA:
                Release(director.HandleGetUserMetadataResponse(channel, payload.Member("payload")).Id);
                break;
            case METHOD_SEND_MESSAGE:
                DeliverOrHold(new(uuid, channel, payload));
                break;
            case METHOD_UPDATE_MESSAGE:
                director.HandleUpdateMessageResponse(channel, payload);
                break;
            case METHOD_UPDATE_CHANNEL_METADATA:
                director.HandleUpdateChannelResponse(channel, payload.Member("metadata"));
                break;
            case METHOD_JOINED_CHANNEL:
                director.HandleUpdateChannelResponse(channel, payload.Member("channelMetadata"));
                Callbacks?.OnChannelJoined(channel);
                break;
            case METHOD_UPDATE_USER:
                director.HandleUpdateUserResponse(payload.Member("metadata"));
                Callbacks?.OnPlayerUpdated(director.Player);
                break;
            case METHOD_UPDATE_OTHER_USER:
                director.HandleUpdateOtherUserResponse(channel, payload);
                break;
            case METHOD_USER_JOINED:
                director.HandleUserJoinedResponse(channel, payload);
                break;
            case METHOD_USER_LEFT when director.HandleUserLeftResponse(channel, payload):
                director.RemoveChannel(channel);
                Callbacks?.OnChannelLeft(channel);
                break;
            case METHOD_COMMAND_WHO:
                director.HandleWhoCommandResponse(channel, payload.Member("payload"));
                break;
        }
    }

    void DeliverOrHold(OutgoingMessageHolder line)
    {
        long author = line.Payload.Number("user");
        // The game itself, author 0, has no metadata that could be asked for.
        if (author == 0 || director.GetChannel(line.ChannelName)?.GetUser(author) != null)
        {
            director.HandleSendMessageResponse(line.ChannelName, line.Uuid, line.Payload);
            return;
        }
        service.RequestUserMetadata(line.ChannelName, author);
        if (m_waitUserMetadataResponseToForwardingSend.Count < MOST_WAITING) m_waitUserMetadataResponseToForwardingSend.Add(line);
    }

    /// Delivers the held lines of one author, newest first.
    void Release(long author)
    {
        for (int i = m_waitUserMetadataResponseToForwardingSend.Count - 1; i >= 0; i--)
        {
            var line = m_waitUserMetadataResponseToForwardingSend[i];
            if (line.Payload.Number("user") != author) continue;
            m_waitUserMetadataResponseToForwardingSend.RemoveAt(i);
            director.HandleSendMessageResponse(line.ChannelName, line.Uuid, line.Payload);
        }
    }
}
