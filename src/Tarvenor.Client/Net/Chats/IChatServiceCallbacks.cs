namespace Tarvenor.Net.Chats;

/// Hears which channels there are.
public interface IChatServiceCallbacks
{
    void OnChatConnected(IReadOnlyList<string> channelNames);
    void OnPlayerUpdated(IChatUser player);
    void OnChannelJoined(string channelName);
    void OnChannelLeft(string channelName);
}
