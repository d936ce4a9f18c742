namespace Tarvenor.Model.Alliances;

/// Asks to post the selected map object in the alliance's chat.
// STAND-IN(chat): no command writes the chat line yet.
public sealed class ShareSelectedWmEntitySignal : Signal;
