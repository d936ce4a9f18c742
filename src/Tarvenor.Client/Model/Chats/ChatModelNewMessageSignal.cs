namespace Tarvenor.Model.Chats;

/// A line came into a channel.
public sealed class ChatModelNewMessageSignal : Signal<ITvChatMessage>;
