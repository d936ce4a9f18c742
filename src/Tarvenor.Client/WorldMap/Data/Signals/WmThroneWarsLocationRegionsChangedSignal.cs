namespace Tarvenor.WorldMap.Data;

/// <summary>The battlegrounds around throne-wars locations were recalculated.</summary>
public sealed class WmThroneWarsLocationRegionsChangedSignal : Signal;
