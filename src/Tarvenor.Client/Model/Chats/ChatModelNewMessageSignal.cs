namespace Tarvenor.Model.Chats;

/// <summary>A line came into a channel.</summary>
public sealed class ChatModelNewMessageSignal : Signal<ITvChatMessage>;
