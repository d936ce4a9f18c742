/*
 * Turns the chat's callbacks for one channel into calls on TvChatModel, after converting users and
 * messages into the model's own types. The callbacks with empty bodies leave the model as it is.
 */
using Tarvenor.Net.Chats;

namespace Tarvenor.Model.Chats;

/// <summary>Brings what the server tells of one channel into the model.</summary>
sealed class TvChatChannelListener(string channelName, TvChatModel chatModel) : IChatChannelCallbacks
{
    public string ChannelName => channelName;

    /// <summary>
    /// Adds the listed users but removes nobody who is missing from the list.
    /// </summary>
    public void OnUserListUpdated(IReadOnlyList<IChatUser> users)
    {
        foreach (var user in users) OnUserJoined(user);
    }

    public void OnUserJoined(IChatUser user) => chatModel.AddPlayer(channelName, ChatPlayerInfo.CreateFromCoreChatUser(user));
    /// <summary>
    /// The same unchecked cast as in ChatPlayerInfo.CreateFromCoreChatUser, so that the id matches
    /// the one under which the player was added.
    /// </summary>
    public void OnUserLeft(IChatUser user) => chatModel.RemovePlayer(channelName, unchecked((int)user.Id));
    public void OnUserUpdated(IChatUser user) => chatModel.UpdatePlayerInfo(ChatPlayerInfo.CreateFromCoreChatUser(user));

    public void OnMessageReceived(IChatMessage message)
    {
        if (chatModel.CreateChatMessageFromCoreMessage(message, channelName) is { } line) chatModel.Receive(line);
    }

    /// <summary>
    /// OfType drops the nulls of automatic lines that cannot be shown. The order must be oldest
    /// first, because the channel removes from the front. OrderBy is stable, so lines of the same
    /// second keep the order in which they came.
    /// </summary>
    public void OnHistoryUpdated(IReadOnlyList<IChatMessage> messages) => chatModel.UpdateChannelHistory(channelName,
        [.. messages.Select(message => chatModel.CreateChatMessageFromCoreMessage(message, channelName)).OfType<ITvChatMessage>()
            .OrderBy(line => line.Timestamp)]);

    public void OnWhoCommandReceived(IReadOnlyList<IChatUser> users) { }
    public void OnMessageUpdated(IChatMessage message) { }
    public void OnChannelUpdated(IChatChannel channel) { }
    public void OnChannelDisposed(string channelName) { }
}
