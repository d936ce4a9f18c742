namespace Tarvenor.WorldMap.Data;

/// The alliance territories were recalculated.
public sealed class WmAllianceRegionsChangedSignal : Signal;
