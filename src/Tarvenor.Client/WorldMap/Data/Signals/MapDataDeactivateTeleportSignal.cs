namespace Tarvenor.WorldMap.Data;

/// Teleport mode ends; the value is true if the player cancelled it.
public sealed class MapDataDeactivateTeleportSignal : Signal<bool>;
