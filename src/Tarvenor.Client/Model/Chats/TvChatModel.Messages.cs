using Tarvenor.Frame.Locales;
using Tarvenor.Model.AutoChats;
using Tarvenor.Net.Chats;

namespace Tarvenor.Model.Chats;

/// <summary>The lines of the channels.</summary>
public sealed partial class TvChatModel
{
    /// <summary>A dead connection is noticed after 15 seconds. What had no echo for longer, the server has refused.</summary>
    const int LONGEST_WAIT_FOR_ECHO = 20;

    /// <summary>By the server's clock, like the lines of everybody else.</summary>
    int Now => (int)ServerTimeModel.CurrentTime;

    public void AddMessage(ITvChatMessage message)
    {
        if (!m_channels.TryGetValue(message.ChannelName, out var channel)) return;
        channel.AddMessage(message);
        NewMessageSignal.Dispatch(message);
    }

    public void AddOutboundMessage(ITvChatMessage message)
    {
        if (!m_channels.TryGetValue(message.ChannelName, out var channel)) return;
        channel.AddOutboundMessage(message);
        NewMessageSignal.Dispatch(message);
    }

    /// <summary>A line from the server. An own line is shown already, and only takes over what the server has changed.</summary>
    public void Receive(ITvChatMessage message)
    {
        if (!m_channels.TryGetValue(message.ChannelName, out var channel)) return;
        // A history that was older than the line may have removed it meanwhile.
        if (channel.TakeOutboundMessage(message) is not { } own || !channel.History.Contains(own)) AddMessage(message);
        else if (own.Text != message.Text)
        {
            own.UpdateMessageContent(message);
            UpdatedMessageSignal.Dispatch(message);
        }
    }

    /// <summary>Own lines that the connection may have swallowed when it broke.</summary>
    public List<ITvChatMessage> TakeLostMessages()
    {
        int oldest = Now - LONGEST_WAIT_FOR_ECHO;
        return [.. m_channels.Values.SelectMany(channel => channel.TakeOutboundMessages()).Where(line => line.Timestamp >= oldest)];
    }

    public void UpdateChannelHistory(string channelName, List<ITvChatMessage> messages)
    {
        if (!m_channels.TryGetValue(channelName, out var channel)) return;
        channel.SetHistory(messages);
        HistorySetSignal.Dispatch(channel);
    }

    public void ReduceHistory(ITvChatChannel channel) => m_channels.GetValueOrDefault(channel.Name)?.ReduceHistory();

    /// <summary>The mark never moves back.</summary>
    public void MarkRoomAsRead(ITvChatChannel room)
    {
        if (room.NewestChatMessage is not { } newest || !m_channels.TryGetValue(room.Name, out var channel)) return;
        if (channel.LastSeenTimestamp >= newest.Timestamp) return;
        channel.LastSeenTimestamp = newest.Timestamp;
        MarkChannelAsReadSignal.Dispatch(channel);
    }

    public ITvChatMessage CreateChatMessageAsLocalSystemMessage(string text, string channelName) => new TvChatMessage(
        "", channelName, -1, "", Now, text, UiChatMessageType.SystemLocal, UiAutoChatMessageType.Invalid, ChatPlayerInfo.CreateLocalSystemMessagePlayer());

    public ITvChatMessage CreateChatMessageFromPlayer(string text, string channelName, string customMessageId)
    {
        var self = GetPlayerInfo(PlayerId);
        return new TvChatMessage("", channelName, self.PlayerId, customMessageId, Now, text, UiChatMessageType.Player, UiAutoChatMessageType.Invalid, self);
    }

    /// <summary>None for an automatic line that this version cannot show.</summary>
    public ITvChatMessage? CreateChatMessageFromCoreMessage(IChatMessage message, string channelName)
    {
        int sender = unchecked((int)message.UserId);
        bool isOwn = sender == PlayerId, isAuto = message.Text.StartsWith(AUTO_MESSAGE_IDENTIFIER);
        string text = isAuto ? message.Text[1..] : message.Text;
        var topic = isAuto ? GetAutoChatMessageType(text) : UiAutoChatMessageType.Invalid;
        if (isAuto && topic == UiAutoChatMessageType.Invalid) return null;
        var type = isAuto ? isOwn ? UiChatMessageType.AutoPlayer : UiChatMessageType.AutoAlly
            : isOwn ? UiChatMessageType.Player
            : sender == 0 ? UiChatMessageType.System : UiChatMessageType.Ally;
        return new TvChatMessage(message.Uuid, channelName, sender, message.CustomGameData.Text(CUSTOM_MESSAGE_ID_FIELD),
            (int)(message.CreatedAt / 1000), text, type, topic, GetPlayerInfo(sender));
    }

    static UiAutoChatMessageType GetAutoChatMessageType(string text)
    {
        string key = text.Split(AutoChatConstants.PARAMETER_SEPARATOR, 2)[0];
        return LocalizationManager.KeyExists(key) ? AutoChatConstants.TopicOf(key) : UiAutoChatMessageType.Invalid;
    }
}
