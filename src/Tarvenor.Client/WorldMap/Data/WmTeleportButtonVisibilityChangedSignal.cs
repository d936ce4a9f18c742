namespace Tarvenor.WorldMap.Data;

/// The map offers to move the city, or no longer.
public sealed class WmTeleportButtonVisibilityChangedSignal : Signal<bool>;
