namespace Tarvenor.Frame.WorldSelection;

/// <summary>Raised when a list of worlds has been updated.</summary>
public sealed class WorldSelectionModelChangedSignal : Signal;
