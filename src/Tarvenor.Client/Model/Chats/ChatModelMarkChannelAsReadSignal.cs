namespace Tarvenor.Model.Chats;

/// <summary>The player has seen newer lines of a channel.</summary>
public sealed class ChatModelMarkChannelAsReadSignal : Signal<ITvChatChannel>;
