using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks for a floating loot label above the dungeon on this tile.</summary>
public sealed class WmDungeonTriggerDisplayChangesSignal : Signal<IntVector2, WmEntityChangeData>;
