using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks for a floating loot label above the dungeon on this tile.
public sealed class WmDungeonTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
