using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks the strategic map to place this marker on this tile.
public sealed class StrategicMapPlaceMarkerSignal : Signal<Transform, IntVector2>;
