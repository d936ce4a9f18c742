namespace Tarvenor.WorldMap.Data;

/// Switches the strategic map on or off.
public sealed class WmEnableStrategicMapSignal : Signal<WmMinimapEnableParams>;
