namespace Tarvenor.WorldMap.Selection;

/// <summary>Asks for another interaction mode on the map.</summary>
public sealed class WmInteractionModeChange : Signal<WmInteractionMode>;
