namespace Tarvenor.Model.Chats;

/// The player reports a line of the chat, with a reason.
public sealed class ChatReportMessageSignal : Signal<ITvChatMessage, string>;
