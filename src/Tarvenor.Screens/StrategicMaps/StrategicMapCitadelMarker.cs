namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Marks the citadel of the player's alliance.</summary>
public sealed class StrategicMapCitadelMarker : StrategicMapPositionMarker;
