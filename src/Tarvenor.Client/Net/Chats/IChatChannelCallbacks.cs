namespace Tarvenor.Net.Chats;

/// <summary>Receives the events of one chat channel.</summary>
public interface IChatChannelCallbacks
{
    void OnUserLeft(IChatUser user);
    void OnUserJoined(IChatUser user);
    void OnUserListUpdated(IReadOnlyList<IChatUser> users);
    /// <summary>The users who are online; never empty.</summary>
    void OnWhoCommandReceived(IReadOnlyList<IChatUser> users);
    void OnMessageReceived(IChatMessage message);
    void OnMessageUpdated(IChatMessage message);
    void OnHistoryUpdated(IReadOnlyList<IChatMessage> messages);
    void OnChannelUpdated(IChatChannel channel);
    void OnUserUpdated(IChatUser user);
    void OnChannelDisposed(string channelName);
}
