namespace Tarvenor.WorldMap.Data;

/// The player wants to see nothing but the map.
public sealed class WmUnselectSelectedEntityAndCloseAllDialogsSignal : Signal;
