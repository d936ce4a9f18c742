namespace Tarvenor.WorldMap.Selection;

/// Asks for another interaction mode on the map.
public sealed class WmInteractionModeChange : Signal<WmInteractionMode>;
