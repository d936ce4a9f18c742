namespace Tarvenor.WorldMap.Data;

/// A monster was added to its model. The number is a `WmEntityObservers` mask.
public sealed class WmMonsterAddedSignal : Signal<MapDataMonster, int>;
