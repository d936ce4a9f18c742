namespace Tarvenor.WorldMap.Data;

/// <summary>The selected march was deselected.</summary>
public sealed class MapDataMarchUnselectedSignal : Signal;
