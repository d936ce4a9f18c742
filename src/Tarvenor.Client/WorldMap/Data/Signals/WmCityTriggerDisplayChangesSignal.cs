using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// Asks for a floating loot label above the city on this tile.
public sealed class WmCityTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
