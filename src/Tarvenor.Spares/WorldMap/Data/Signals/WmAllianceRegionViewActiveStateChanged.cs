namespace Tarvenor.WorldMap.Data;

/// The drawing of alliance territories was switched on or off.
public sealed class WmAllianceRegionViewActiveStateChanged : Signal<bool>;
