namespace Tarvenor.WorldMap.Data;

/// The status of an alliance building on the map changed.
public sealed class WmAllianceBuildingStatusChangedSignal : Signal;
