using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks for a floating loot label above the alliance building on this tile.
public sealed class WmAllianceBuildingTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
