/*
 * Connects the chat's public calls to the socket service. Subscribe stores the player, registers
 * for both chat plugins and opens the queue; it must come before any request, because each request
 * carries the player's id. Outgoing calls build a StompChatRequest and pass through the private
 * Send. Incoming frames go from OnStompFrameReceived to the message receiver, which updates the
 * ChatState that this class reads for its look-ups.
 */
using System.Text.Json.Nodes;
using Tarvenor.Net.Sockets;
using static Tarvenor.Net.Chats.ChatConstants;

namespace Tarvenor.Net.Chats;

/// <summary>The client of the chat server: sends requests and stores the channels, users and lines that it receives.</summary>
public sealed class ChatService : IStompSocketServiceMessageCallback
{
    readonly ICoreStompSocketService m_socketService;
    readonly ChatState m_state;
    readonly StompChatMessageReceiver m_messageReceiver;
    /// <summary>
    /// Part of each request's destination; 0 until Subscribe sets it.
    /// </summary>
    long m_playerId;

    public ChatService(ICoreStompSocketService socketService, int maxAmountOfMessagesStoredInternally)
    {
        m_socketService = socketService;
        m_state = new(maxAmountOfMessagesStoredInternally);
        // The receiver gets this service to request metadata of unknown authors, and the same
        // state object that the look-ups here read.
        m_messageReceiver = new(this, m_state);
    }

    /// <summary>
    /// An open socket is not enough: the channels are known only after the server's connected
    /// frame.
    /// </summary>
    public bool IsConnected => m_socketService.IsConnected && m_messageReceiver.WasConnectedReceived;
    public IChatUser Player => m_state.Player;

    public void SetCallbacks(IChatServiceCallbacks callbacks) => m_messageReceiver.Callbacks = callbacks;
    public void RegisterChannelCallback(string channelName, IChatChannelCallbacks callbacks) => m_state.RegisterChannelCallback(channelName, callbacks);
    public void UnregisterChannelCallback(string channelName) => m_state.UnregisterChannelCallback(channelName);

    public IChatChannel? GetChannel(string channelName) => m_state.GetChannel(channelName);
    public IChatUser? GetUser(long id) => m_state.GetUser(id);

    /// <summary>Call this after each connection. The server answers with the player's channels.</summary>
    public IStompMessagePromises Subscribe(long playerId)
    {
        m_playerId = playerId;
        m_state.RegisterPlayer(playerId);
        // Both registrations precede SubscribeToQueue, so frames that the subscription brings
        // already have a receiver.
        m_socketService.RegisterPluginMessageCallback(PLUGIN_CHAT, this);
        m_socketService.RegisterPluginMessageCallback(PLUGIN_CHAT_RPC, this);
        return m_socketService.SubscribeToQueue();
    }

    /// <param name="customGameData">Delivered with the line to every client.</param>
    public IStompMessagePromises Send(string channelName, string message, bool automaticMarkAsRead, IReadOnlyDictionary<string, string>? customGameData = null)
    {
        // The command is sent with an empty body in place of a chat line, so the custom data and
        // the mark-as-read flag have no effect.
        if (IsWhoCommand(message)) return Send(new(PLUGIN_CHAT, METHOD_COMMAND_WHO, channelName, m_playerId, []));
        var custom = new JsonObject((customGameData ?? new Dictionary<string, string>())
            .Select(pair => KeyValuePair.Create<string, JsonNode?>(pair.Key, pair.Value)));
        // The custom data travels as JSON text inside a string: a pair a=1 is sent as {"a":"1"},
        // and null as {}. ChatMessageVO parses that text again on receipt.
        var body = new JsonObject { ["message"] = message, ["customData"] = new JsonObject { ["customJsonDataString"] = custom.ToJsonString() } };
        // Nothing is stored here. The line enters the channel only when a send-message frame or a
        // history brings it.
        var promises = Send(new(PLUGIN_CHAT, METHOD_SEND_MESSAGE, channelName, m_playerId, body, isAnswered: false));
        return automaticMarkAsRead ? promises.OnSuccess(_ => MarkAsRead(channelName)) : promises;
    }

    public IStompMessagePromises MarkAsRead(string channelName) => Send(new(PLUGIN_MARK_AS_READ, "update", channelName, m_playerId, []));

    public IStompMessagePromises RequestChannelHistory(string channelName, int maxMessages, bool onlyUsersInHistory) =>
        Send(new(PLUGIN_CHAT_RPC, METHOD_GET_HISTORY, channelName, m_playerId,
            new() { ["maxMessages"] = maxMessages, ["maxAge"] = 0, ["onlyUsersInHistory"] = onlyUsersInHistory }));

    /// <summary>
    /// The answer adds the user to the channel and releases the lines held for that author.
    /// </summary>
    public IStompMessagePromises RequestUserMetadata(string channelName, long userId) =>
        Send(new(PLUGIN_CHAT_RPC, METHOD_GET_USER_METADATA, channelName, m_playerId, new() { ["channel"] = channelName, ["userId"] = userId }));

    public void OnStompFrameReceived(IStompMessage frame)
    {
        // Without the length check, an empty body would be logged as invalid JSON.
        if (frame.Command == StompConstants.COMMAND_MESSAGE && frame.Body.Length > 0) m_messageReceiver.ParseMessage(frame);
    }

    /// <summary>Clears users and channels, and keeps the registered callbacks.</summary>
    public void Dispose()
    {
        m_messageReceiver.Dispose();
        m_state.Dispose();
        m_socketService.UnregisterPluginMessageCallback(PLUGIN_CHAT);
        m_socketService.UnregisterPluginMessageCallback(PLUGIN_CHAT_RPC);
    }

    /// <summary>
    /// Ignores case and surrounding white space, but the command must be the whole message.
    /// </summary>
    static bool IsWhoCommand(string message) => message.Trim().Equals(MESSAGE_COMMAND_WHO, StringComparison.OrdinalIgnoreCase);

    IStompMessagePromises Send(StompChatRequest request) => m_socketService.SendMessage(request);
}
