namespace Tarvenor.Model.Chats;

/// <summary>The lines of a channel were replaced by those that the server remembers.</summary>
public sealed class ChatModelHistorySetSignal : Signal<ITvChatChannel>;
