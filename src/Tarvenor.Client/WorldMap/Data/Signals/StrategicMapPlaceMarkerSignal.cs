using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the strategic map to place this marker on this tile.</summary>
public sealed class StrategicMapPlaceMarkerSignal : Signal<Transform, IntVector2>;
