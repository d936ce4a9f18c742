namespace Tarvenor.Model.Alliances;

/// Asks to post the selected map object in the alliance's chat.
public sealed class ShareSelectedWmEntitySignal : Signal;
