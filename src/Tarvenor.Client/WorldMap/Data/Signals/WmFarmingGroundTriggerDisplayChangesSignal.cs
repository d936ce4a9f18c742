using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks for a floating loot label above the farming ground on this tile.
public sealed class WmFarmingGroundTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
