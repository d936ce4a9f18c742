namespace Tarvenor.WorldMap.Data;

/// A farming ground changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.
public sealed class WmFarmingGroundUpdatedSignal : Signal<MapDataFarmingGround, int, bool>;
