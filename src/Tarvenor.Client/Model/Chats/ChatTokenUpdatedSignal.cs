namespace Tarvenor.Model.Chats;

/// <summary>The game server has given a new token for the chat.</summary>
public sealed class ChatTokenUpdatedSignal : Signal<string>;
