namespace Tarvenor.WorldMap.Data;

/// <summary>A monster is to be dropped by the observers in the `WmEntityObservers` mask.</summary>
public sealed class WmMonsterRemovedSignal : Signal<MapDataMonster, int>;
