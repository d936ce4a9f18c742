namespace Tarvenor.WorldMap.Data;

/// <summary>A monster was added to its model. The number is a `WmEntityObservers` mask.</summary>
public sealed class WmMonsterAddedSignal : Signal<MapDataMonster, int>;
