namespace Tarvenor.WorldMap.Data;

/// <summary>The data of the selected alliance building changed.</summary>
public sealed class WmSelectedAllianceBuildingDataChangedSignal : Signal;
