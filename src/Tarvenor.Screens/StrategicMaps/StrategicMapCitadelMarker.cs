namespace Tarvenor.Ui.Screens.StrategicMaps;

/// Marks the citadel of the player's alliance.
public sealed class StrategicMapCitadelMarker : StrategicMapPositionMarker;
