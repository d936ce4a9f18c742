using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the strategic map to zoom in on this tile.</summary>
public sealed class StrategicMapZoomInSignal : Signal<IntVector2>;
