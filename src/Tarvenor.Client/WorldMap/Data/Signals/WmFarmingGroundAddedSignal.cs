namespace Tarvenor.WorldMap.Data;

/// <summary>A farming ground was added to its model. The number is a `WmEntityObservers` mask.</summary>
public sealed class WmFarmingGroundAddedSignal : Signal<MapDataFarmingGround, int>;
