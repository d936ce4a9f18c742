using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks the strategic map to zoom in on this tile.
public sealed class StrategicMapZoomInSignal : Signal<IntVector2>;
