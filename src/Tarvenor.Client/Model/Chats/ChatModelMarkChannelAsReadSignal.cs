namespace Tarvenor.Model.Chats;

/// The player has seen newer lines of a channel.
public sealed class ChatModelMarkChannelAsReadSignal : Signal<ITvChatChannel>;
