namespace Tarvenor.WorldMap.Data;

/// <summary>An alliance building changed: the `WmEntityObservers` mask, and whether its figure must be rebuilt.</summary>
public sealed class WmAllianceBuildingUpdatedSignal : Signal<MapDataAllianceBuilding, int, bool>;
