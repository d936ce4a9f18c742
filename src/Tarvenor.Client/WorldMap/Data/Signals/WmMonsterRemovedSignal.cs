namespace Tarvenor.WorldMap.Data;

/// A monster is to be dropped by the observers in the `WmEntityObservers` mask.
public sealed class WmMonsterRemovedSignal : Signal<MapDataMonster, int>;
