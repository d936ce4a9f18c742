using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks for a floating loot label above the city on this tile.</summary>
public sealed class WmCityTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
