namespace Tarvenor.WorldMap.Data;

/// <summary>Switches the strategic map on or off.</summary>
public sealed class WmEnableStrategicMapSignal : Signal<WmMinimapEnableParams>;
