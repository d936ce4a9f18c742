namespace Tarvenor.WorldMap.Data;

/// <summary>The status of an alliance building on the map changed.</summary>
public sealed class WmAllianceBuildingStatusChangedSignal : Signal;
