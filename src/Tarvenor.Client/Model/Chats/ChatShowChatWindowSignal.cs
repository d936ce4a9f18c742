namespace Tarvenor.Model.Chats;

/// Shows or hides the strip of the chat on the in-game screen.
public sealed class ChatShowChatWindowSignal : Signal<bool>;
