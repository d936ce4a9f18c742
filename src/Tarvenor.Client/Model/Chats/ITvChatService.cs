using Tarvenor.Net.Chats;

namespace Tarvenor.Model.Chats;

/// <summary>Writes into the chat.</summary>
public interface ITvChatService : IChatServiceCallbacks
{
    void Configure(ChatService chat);
    /// <summary>The connection has broken. What the player wrote just before is sent again over the next one, unless it has arrived.</summary>
    void OnChatLost();
    /// <summary>A line that the player typed. False if it was not sent; the channel then tells why.</summary>
    bool SendMessage(ITvChatChannel channel, string text);
    /// <summary>News that the game writes. While the chat is away, it waits for the next connection.</summary>
    /// <param name="text">See `AutoChatConstants`.</param>
    void SendAutoMessage(ITvChatChannel channel, string text);
    /// <summary>A line that only this player sees.</summary>
    void SendLocalSystemMessage(ITvChatChannel channel, string text);
    void SetChannelToHasBeenReadByUser(ITvChatChannel channel);
    void SetActiveChannel(ChatChannelType type);
}
