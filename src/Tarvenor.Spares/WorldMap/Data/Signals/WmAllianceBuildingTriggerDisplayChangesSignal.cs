using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks for a floating loot label above the alliance building on this tile.</summary>
public sealed class WmAllianceBuildingTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
