namespace Tarvenor.WorldMap.Data;

/// The chosen farming ground changed.
public sealed class WmSelectedFarmingGroundDataChangedSignal : Signal;
