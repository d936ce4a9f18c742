namespace Tarvenor.WorldMap.Data;

/// The data of the selected farming ground changed.
public sealed class WmSelectedFarmingGroundDataChangedSignal : Signal;
