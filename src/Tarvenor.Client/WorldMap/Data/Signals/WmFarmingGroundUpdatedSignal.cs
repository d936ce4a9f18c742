namespace Tarvenor.WorldMap.Data;

/// <summary>A farming ground changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.</summary>
public sealed class WmFarmingGroundUpdatedSignal : Signal<MapDataFarmingGround, int, bool>;
