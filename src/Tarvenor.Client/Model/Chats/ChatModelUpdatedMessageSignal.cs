namespace Tarvenor.Model.Chats;

/// <summary>The server has changed the text of a line that is shown already.</summary>
public sealed class ChatModelUpdatedMessageSignal : Signal<ITvChatMessage>;
