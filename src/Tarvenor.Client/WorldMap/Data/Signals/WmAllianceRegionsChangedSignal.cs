namespace Tarvenor.WorldMap.Data;

/// <summary>The alliance territories were recalculated.</summary>
public sealed class WmAllianceRegionsChangedSignal : Signal;
