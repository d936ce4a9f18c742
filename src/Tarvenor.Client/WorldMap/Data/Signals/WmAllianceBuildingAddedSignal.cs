namespace Tarvenor.WorldMap.Data;

/// <summary>An alliance building was added to its model. The number is a `WmEntityObservers` mask.</summary>
public sealed class WmAllianceBuildingAddedSignal : Signal<MapDataAllianceBuilding, int>;
