namespace Tarvenor.WorldMap.Data;

/// Shows or hides the teleport button.
public sealed class WmTeleportButtonVisibilityChangedSignal : Signal<bool>;
