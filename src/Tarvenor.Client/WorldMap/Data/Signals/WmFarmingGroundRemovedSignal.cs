namespace Tarvenor.WorldMap.Data;

/// A farming ground is to be dropped by the observers in the `WmEntityObservers` mask.
public sealed class WmFarmingGroundRemovedSignal : Signal<MapDataFarmingGround, int>;
