namespace Tarvenor.Model.Chats;

/// The chat is about to open on the whole screen.
public sealed class ChatPrepareForFullscreenDialogSignal : Signal;
