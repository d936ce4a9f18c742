namespace Tarvenor.WorldMap.Data;

/// <summary>Teleport mode ends; the value is true if the player cancelled it.</summary>
public sealed class MapDataDeactivateTeleportSignal : Signal<bool>;
