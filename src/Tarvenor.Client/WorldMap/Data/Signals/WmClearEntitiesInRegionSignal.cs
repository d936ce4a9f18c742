using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Data;

/// Asks to remove every entity inside these tile rectangles.
public sealed class WmClearEntitiesInRegionSignal : Signal<WmRect[]>;
