/*
 * Lets screens ask about chat channels and players without touching the chat model.
 */
using Tarvenor.Model.Chats;

namespace Tarvenor.Ui.Data.Chats;

/// <summary>The channels of the chat, and who talks there.</summary>
public interface IChatDataProvider
{
    bool HasActiveChannel { get; }
    /// <summary>
    /// An implementer that leaves this out answers None, even with an active channel;
    /// ChatDataProvider supplies its own.
    /// </summary>
    ChatChannelType ActiveChatChannelType => ChatChannelType.None;
    ITvChatChannel? ActiveChatChannel { get; }
    ChatPlayerInfo GetPlayerInfo(int messageSenderId);
    ITvChatChannel? GetChannelByType(ChatChannelType chatChannelType);
    ITvChatChannel? GetChannelByName(string channelName);
    bool HasChannelType(ChatChannelType chatChannelType);
}
