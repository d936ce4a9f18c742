using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to remove every entity inside these tile rectangles.</summary>
public sealed class WmClearEntitiesInRegionSignal : Signal<WmRect[]>;
