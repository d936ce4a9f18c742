namespace Tarvenor.WorldMap.Data;

/// <summary>Build mode for alliance buildings was switched on or off.</summary>
public sealed class WmAllianceBuildingModeActiveStateChanged : Signal<bool>;
