namespace Tarvenor.WorldMap.Data;

/// <summary>An alliance building on the map changed.</summary>
public sealed class WmAllianceBuildingChangedSignal : Signal;
