namespace Tarvenor.WorldMap.Data;

/// An alliance building was added to its model. The number is a `WmEntityObservers` mask.
public sealed class WmAllianceBuildingAddedSignal : Signal<MapDataAllianceBuilding, int>;
