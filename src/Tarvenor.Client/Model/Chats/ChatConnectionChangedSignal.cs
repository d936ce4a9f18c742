namespace Tarvenor.Model.Chats;

/// <summary>The chat has come or gone.</summary>
public sealed class ChatConnectionChangedSignal : Signal;
