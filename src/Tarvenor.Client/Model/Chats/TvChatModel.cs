using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Players;

namespace Tarvenor.Model.Chats;

/// <summary>The channels that the player is in, and everybody who was seen there.</summary>
public sealed partial class TvChatModel
{
    /// <summary>First character of every line that a client writes for its player.</summary>
    public const char AUTO_MESSAGE_IDENTIFIER = '¶';
    public const string CUSTOM_MESSAGE_ID_FIELD = "customMessageId";
    public const int MAXIMUM_HISTORY_SIZE_CLIENT = 200, MAXIMUM_HISTORY_SIZE_SERVER = 100;

    readonly OrderedDictionary<string, TvChatChannel> m_channels = [];
    readonly Dictionary<int, ChatPlayerInfo> m_players = [];

    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public FeatureFlagModel FeatureFlagModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public ChatModelNewMessageSignal NewMessageSignal { get; set; }
    [Inject] public ChatModelUpdatedMessageSignal UpdatedMessageSignal { get; set; }
    [Inject] public ChatModelChannelsUpdatedSignal ChannelsUpdatedSignal { get; set; }
    [Inject] public ChatModelHistorySetSignal HistorySetSignal { get; set; }
    [Inject] public ChatModelMarkChannelAsReadSignal MarkChannelAsReadSignal { get; set; }

    int PlayerId => PlayerModel.PlayerInfo?.id ?? -1;

    /// <summary>What the player looks at, also while there is no such channel.</summary>
    public ChatChannelType ActiveChatChannelType { get; private set; } = ChatChannelType.None;
    public ITvChatChannel? ActiveChatChannel { get; private set; }

    public ITvChatChannel? GetChannelByName(string name) => m_channels.GetValueOrDefault(name);
    public ITvChatChannel? GetChannelByType(ChatChannelType type) => m_channels.Values.FirstOrDefault(channel => channel.Type == type);

    /// <summary>The player's own record is newer than what the chat was told when it connected: he may have chosen another name since.</summary>
    public ChatPlayerInfo GetPlayerInfo(int playerId) => playerId == PlayerId && PlayerModel.PlayerInfo is { } self
        ? ChatPlayerInfo.Of(self) : m_players.GetValueOrDefault(playerId) ?? ChatPlayerInfo.NULL_PLAYER_INFO;

    /// <summary>Runs at each connection. The chosen type of channel stays.</summary>
    public void Reset()
    {
        m_channels.Clear();
        m_players.Clear();
        ActiveChatChannel = null;
        if (ActiveChatChannelType == ChatChannelType.None)
            ActiveChatChannelType = FeatureFlagModel.IsFeatureActive(FeatureFlags.GLOBAL_CHAT) ? ChatChannelType.Global : ChatChannelType.Alliance;
    }

    public void NotifyChannelChanged() => ChannelsUpdatedSignal.Dispatch();

    public void AddChannel(TvChatChannel channel, bool notify)
    {
        if (!m_channels.TryAdd(channel.Name, channel)) return;
        if (channel.Type == ActiveChatChannelType) ActiveChatChannel = channel;
        if (notify) NotifyChannelChanged();
    }

    public void RemoveChannel(string channelName, bool notify)
    {
        if (!m_channels.Remove(channelName)) return;
        if (ActiveChatChannel?.Name == channelName) ActiveChatChannel = null;
        if (notify) NotifyChannelChanged();
    }

    /// <summary>Without a channel of the type, the present one stays active.</summary>
    public void SetActiveChannel(ChatChannelType type)
    {
        ActiveChatChannel = GetChannelByType(type) ?? ActiveChatChannel;
        if (ActiveChatChannelType == type) return;
        ActiveChatChannelType = type;
        NotifyChannelChanged();
    }

    public void AddPlayer(string channelName, ChatPlayerInfo player)
    {
        m_players.TryAdd(player.PlayerId, player);
        m_channels.GetValueOrDefault(channelName)?.AddPlayer(player.PlayerId);
    }

    public void UpdatePlayerInfo(ChatPlayerInfo player) => m_players[player.PlayerId] = player;

    public void RemovePlayer(string channelName, int playerId)
    {
        m_channels.GetValueOrDefault(channelName)?.RemovePlayer(playerId);
        if (playerId == PlayerId) RemoveChannel(channelName, notify: true);
    }
}
