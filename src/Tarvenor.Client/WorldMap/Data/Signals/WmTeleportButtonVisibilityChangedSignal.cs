namespace Tarvenor.WorldMap.Data;

/// <summary>Shows or hides the teleport button.</summary>
public sealed class WmTeleportButtonVisibilityChangedSignal : Signal<bool>;
