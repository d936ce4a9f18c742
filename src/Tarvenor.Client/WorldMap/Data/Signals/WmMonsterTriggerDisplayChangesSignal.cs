using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks for a floating loot label above the monster on this tile.</summary>
public sealed class WmMonsterTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
