namespace Tarvenor.Net.Chats;

/// <summary>Receives changes to the player and the list of channels.</summary>
public interface IChatServiceCallbacks
{
    void OnChatConnected(IReadOnlyList<string> channelNames);
    void OnPlayerUpdated(IChatUser player);
    void OnChannelJoined(string channelName);
    void OnChannelLeft(string channelName);
}
