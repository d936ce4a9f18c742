using Tarvenor.Net.Chats;

namespace Tarvenor.Model.Chats;

/// Writes into the chat.
public interface ITvChatService : IChatServiceCallbacks
{
    void Configure(ChatService chat);
    /// The connection has broken. What the player wrote just before is sent again over the next one, unless it has arrived.
    void OnChatLost();
    /// A line that the player typed. False if it was not sent; the channel then tells why.
    bool SendMessage(ITvChatChannel channel, string text);
    /// News that the game writes. While the chat is away, it waits for the next connection.
    /// <param name="text">See `AutoChatConstants`.</param>
    void SendAutoMessage(ITvChatChannel channel, string text);
    /// A line that only this player sees.
    void SendLocalSystemMessage(ITvChatChannel channel, string text);
    void SetChannelToHasBeenReadByUser(ITvChatChannel channel);
    void SetActiveChannel(ChatChannelType type);
}
