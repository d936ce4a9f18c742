namespace Tarvenor.Model.Chats;

/// The lines of a channel were replaced by those that the server remembers.
public sealed class ChatModelHistorySetSignal : Signal<ITvChatChannel>;
