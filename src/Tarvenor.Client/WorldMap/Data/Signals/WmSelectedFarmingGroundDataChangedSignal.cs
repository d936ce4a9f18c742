namespace Tarvenor.WorldMap.Data;

/// <summary>The data of the selected farming ground changed.</summary>
public sealed class WmSelectedFarmingGroundDataChangedSignal : Signal;
