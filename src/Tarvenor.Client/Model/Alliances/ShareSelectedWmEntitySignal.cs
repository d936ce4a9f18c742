namespace Tarvenor.Model.Alliances;

/// <summary>Asks to post the selected map object in the alliance's chat.</summary>
public sealed class ShareSelectedWmEntitySignal : Signal;
