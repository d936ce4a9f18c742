namespace Tarvenor.WorldMap.Data;

/// Build mode for alliance buildings was switched on or off.
public sealed class WmAllianceBuildingModeActiveStateChanged : Signal<bool>;
