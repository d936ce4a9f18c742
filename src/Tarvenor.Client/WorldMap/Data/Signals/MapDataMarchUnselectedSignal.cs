namespace Tarvenor.WorldMap.Data;

/// The selected march was deselected.
public sealed class MapDataMarchUnselectedSignal : Signal;
