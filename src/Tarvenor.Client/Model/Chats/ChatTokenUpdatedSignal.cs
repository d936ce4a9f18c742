namespace Tarvenor.Model.Chats;

/// The game server has given a new token for the chat.
public sealed class ChatTokenUpdatedSignal : Signal<string>;
