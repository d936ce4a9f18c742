namespace Tarvenor.WorldMap.Data;

/// <summary>An alliance building is to be dropped by the observers in the `WmEntityObservers` mask.</summary>
public sealed class WmAllianceBuildingRemovedSignal : Signal<MapDataAllianceBuilding, int>;
