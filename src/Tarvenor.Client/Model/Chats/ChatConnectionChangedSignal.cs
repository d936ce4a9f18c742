namespace Tarvenor.Model.Chats;

/// The chat has come or gone.
public sealed class ChatConnectionChangedSignal : Signal;
