using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks for a floating loot label above the farming ground on this tile.</summary>
public sealed class WmFarmingGroundTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
