/*
 * Carries the player's lines to the chat server and keeps TvChatModel in step with the channels
 * that the server reports. Configure comes first, as it supplies the client and starts listening
 * for histories. OnChatConnected then rebuilds the channels, each with a listener and a request
 * for its history. What may not have been sent waits in two lists: news of the game goes out at
 * the next connection, own lines wait until the history of their channel shows whether they
 * arrived.
 */
using Tarvenor.Net.Chats;

namespace Tarvenor.Model.Chats;

/// <summary>Stands between the game and the client of the chat server: follows the player's channels, and sends lines.</summary>
public sealed class TvChatService : ITvChatService
{
    readonly List<TvChatChannelListener> m_channelListeners = [];
    /// <summary>News of the game from the time while the chat was away.</summary>
    readonly List<(string Channel, string Text)> m_delayed = [];
    /// <summary>Own lines that may not have arrived. The next history tells.</summary>
    readonly List<ITvChatMessage> m_lost = [];
    ChatService? m_chat;

    [Inject] public TvChatModel ChatModel { get; set; }
    [Inject] public TvChatNoSpamValidator ChatNoSpamValidator { get; set; }

    public void Configure(ChatService chat)
    {
        m_chat = chat;
        ChatModel.HistorySetSignal.AddListener(SendLostMessages);
    }

    /// <summary>
    /// Lines of several losses add up. Each stays until a history of its channel is set, or until a
    /// connection comes without that channel.
    /// </summary>
    public void OnChatLost() => m_lost.AddRange(ChatModel.TakeLostMessages());

    public bool SendMessage(ITvChatChannel channel, string text)
    {
        text = text.TrimStart(TvChatModel.AUTO_MESSAGE_IDENTIFIER, ' ');        // else players could write news of the game
        // "¶ ¶ hello" has become "hello" here, and a line of only these characters is empty and is
        // dropped before it counts as spam.
        if (text.Length == 0) return false;
        if (!ChatNoSpamValidator.Validate(channel))
        {
            SendLocalSystemMessage(channel, ChatNoSpamValidator.GetSpamProtectionUserInformationsMessage(channel));
            return false;
        }
        SendMessageToChannel(channel, text);
        return true;
    }

    public void SendAutoMessage(ITvChatChannel channel, string text)
    {
        // Kept by name, because the next connection replaces the channel objects.
        if (m_chat is { IsConnected: true }) SendAutoMessage(channel.Name, text);
        else m_delayed.Add((channel.Name, text));
    }

    public void SendLocalSystemMessage(ITvChatChannel channel, string text) =>
        ChatModel.AddOutboundMessage(ChatModel.CreateChatMessageAsLocalSystemMessage(text, channel.Name));

    public void SetChannelToHasBeenReadByUser(ITvChatChannel channel)
    {
        // The server is told only while connected; the model marks the channel in either case.
        if (m_chat?.IsConnected == true) m_chat.MarkAsRead(channel.Name);
        ChatModel.MarkRoomAsRead(channel);
    }

    public void SetActiveChannel(ChatChannelType type) => ChatModel.SetActiveChannel(type);

    public void OnChatConnected(IReadOnlyList<string> channelNames)
    {
        m_lost.RemoveAll(line => !channelNames.Contains(line.ChannelName));
        ChatModel.Reset();
        // Backwards, because RemoveChannel shortens this list. Reset has already emptied the
        // model, so this mainly takes away the old listeners; AddChannel would skip a name that
        // still has one.
        for (int i = m_channelListeners.Count - 1; i >= 0; i--) RemoveChannel(m_channelListeners[i], notify: false);
        foreach (string name in channelNames) AddChannel(name, notify: false);
        // The alliance wins even over another type that Reset has kept. Without an alliance,
        // adding the channel of the kept type has already made it active.
        if (ChatModel.GetChannelByType(ChatChannelType.Alliance) != null) ChatModel.SetActiveChannel(ChatChannelType.Alliance);
        ChatModel.NotifyChannelChanged();
        // The overload that takes a name does not add to m_delayed, so the list can be walked
        // while sending. News for a channel that the player is no longer in is dropped.
        foreach (var (name, text) in m_delayed)
            if (channelNames.Contains(name)) SendAutoMessage(name, text);
        m_delayed.Clear();
    }

    public void OnPlayerUpdated(IChatUser player) { }

    /// <summary>Whoever joins an alliance is shown its channel, as after each connection. Otherwise its members would write unnoticed.</summary>
    public void OnChannelJoined(string channelName)
    {
        AddChannel(channelName, notify: true);
        if (ChatModel.GetChannelByType(ChatChannelType.Alliance)?.Name == channelName) SetActiveChannel(ChatChannelType.Alliance);
    }

    /// <summary>Whoever has left his alliance is shown the world's channel instead.</summary>
    public void OnChannelLeft(string channelName)
    {
        if (m_channelListeners.Find(listener => listener.ChannelName == channelName) is { } left) RemoveChannel(left, notify: true);
        // Leaving some other channel keeps the active one in view, since the model clears it only
        // when it is the one removed.
        if (ChatModel.ActiveChatChannel == null && ChatModel.GetChannelByType(ChatChannelType.Global) != null) SetActiveChannel(ChatChannelType.Global);
    }

    void SendAutoMessage(string channelName, string text) =>
        m_chat!.Send(channelName, TvChatModel.AUTO_MESSAGE_IDENTIFIER + text, automaticMarkAsRead: false);

    void AddChannel(string name, bool notify)
    {
        // A channel that is reported twice is registered once, and one that the client does not
        // know is passed over.
        if (m_channelListeners.Exists(listener => listener.ChannelName == name) || m_chat?.GetChannel(name) is not { } channel) return;
        var listener = new TvChatChannelListener(name, ChatModel);
        m_channelListeners.Add(listener);
        m_chat.RegisterChannelCallback(name, listener);
        ChatModel.AddChannel(TvChatChannel.CreateFromCoreChatChannel(channel), notify);
        // Comes last, so that the listener and the model's channel are in place when the history
        // arrives.
        m_chat.RequestChannelHistory(name, TvChatModel.MAXIMUM_HISTORY_SIZE_SERVER, onlyUsersInHistory: true);
    }

    void RemoveChannel(TvChatChannelListener listener, bool notify)
    {
        m_chat?.UnregisterChannelCallback(listener.ChannelName);
        m_channelListeners.Remove(listener);
        ChatModel.RemoveChannel(listener.ChannelName, notify);
    }

    void SendLostMessages(ITvChatChannel channel)
    {
        var lines = m_lost.FindAll(line => line.ChannelName == channel.Name);
        // Taken off the list before sending, so that a later history does not send them again. If
        // lines A and B were lost and the history holds A, only B goes out, under its old id.
        m_lost.RemoveAll(lines.Contains);
        foreach (var lost in lines)
            if (!channel.History.Exists(line => line.CustomMessageId == lost.CustomMessageId)) SendMessageToChannel(channel, lost.Text, lost.CustomMessageId);
    }

    void SendMessageToChannel(ITvChatChannel channel, string text) => SendMessageToChannel(channel, text, $"TV-{Guid.NewGuid()}");

    /// <summary>The line is shown at once; the server's echo is known by its id.</summary>
    void SendMessageToChannel(ITvChatChannel channel, string text, string id)
    {
        m_chat?.Send(channel.Name, text, automaticMarkAsRead: true, new Dictionary<string, string> { [TvChatModel.CUSTOM_MESSAGE_ID_FIELD] = id });
        ChatModel.AddOutboundMessage(ChatModel.CreateChatMessageFromPlayer(text, channel.Name, id));
    }
}
