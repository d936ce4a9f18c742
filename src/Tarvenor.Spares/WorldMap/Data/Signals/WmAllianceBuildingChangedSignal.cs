namespace Tarvenor.WorldMap.Data;

/// An alliance building on the map changed.
public sealed class WmAllianceBuildingChangedSignal : Signal;
