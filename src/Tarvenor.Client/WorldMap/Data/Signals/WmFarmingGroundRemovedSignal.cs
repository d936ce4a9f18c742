namespace Tarvenor.WorldMap.Data;

/// <summary>A farming ground is to be dropped by the observers in the `WmEntityObservers` mask.</summary>
public sealed class WmFarmingGroundRemovedSignal : Signal<MapDataFarmingGround, int>;
