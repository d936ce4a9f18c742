namespace Tarvenor.WorldMap.Data;

/// An alliance building changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.
public sealed class WmAllianceBuildingUpdatedSignal : Signal<MapDataAllianceBuilding, int, bool>;
