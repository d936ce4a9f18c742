namespace Tarvenor.WorldMap.Data;

/// An alliance building is to be dropped by the observers in the `WmEntityObservers` mask.
public sealed class WmAllianceBuildingRemovedSignal : Signal<MapDataAllianceBuilding, int>;
