namespace Tarvenor.WorldMap.Data;

/// The data of the selected alliance building changed.
public sealed class WmSelectedAllianceBuildingDataChangedSignal : Signal;
