/*
 * Hands each question about the chat on to the injected chat model and keeps no copy, so an answer
 * is as current as the model. Whether a channel exists is worked out here, by testing the model's
 * answer for null.
 */
using Tarvenor.Model.Chats;

namespace Tarvenor.Ui.Data.Chats;

/// <summary>Reads the model of the chat.</summary>
public sealed class ChatDataProvider : IChatDataProvider
{
    [Inject] public TvChatModel ChatModel { get; set; }

    public bool HasActiveChannel => ActiveChatChannel != null;
    public ChatChannelType ActiveChatChannelType => ChatModel.ActiveChatChannelType;
    public ITvChatChannel? ActiveChatChannel => ChatModel.ActiveChatChannel;
    public ChatPlayerInfo GetPlayerInfo(int messageSenderId) => ChatModel.GetPlayerInfo(messageSenderId);
    public ITvChatChannel? GetChannelByType(ChatChannelType chatChannelType) => ChatModel.GetChannelByType(chatChannelType);
    public ITvChatChannel? GetChannelByName(string channelName) => ChatModel.GetChannelByName(channelName);
    public bool HasChannelType(ChatChannelType chatChannelType) => GetChannelByType(chatChannelType) != null;
}
