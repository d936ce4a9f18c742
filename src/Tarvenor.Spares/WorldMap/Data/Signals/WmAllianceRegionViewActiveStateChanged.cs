namespace Tarvenor.WorldMap.Data;

/// <summary>The drawing of alliance territories was switched on or off.</summary>
public sealed class WmAllianceRegionViewActiveStateChanged : Signal<bool>;
