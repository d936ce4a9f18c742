namespace Tarvenor.Model.Chats;

/// The server has changed the text of a line that is shown already.
public sealed class ChatModelUpdatedMessageSignal : Signal<ITvChatMessage>;
