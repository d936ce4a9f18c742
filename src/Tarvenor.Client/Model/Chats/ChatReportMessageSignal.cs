namespace Tarvenor.Model.Chats;

/// <summary>The player reports a line of the chat, with a reason.</summary>
public sealed class ChatReportMessageSignal : Signal<ITvChatMessage, string>;
