using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks for a floating loot label above the monster on this tile.
public sealed class WmMonsterTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
