namespace Tarvenor.WorldMap.Data;

/// A farming ground was added to its model. The number is a `WmEntityObservers` mask.
public sealed class WmFarmingGroundAddedSignal : Signal<MapDataFarmingGround, int>;
