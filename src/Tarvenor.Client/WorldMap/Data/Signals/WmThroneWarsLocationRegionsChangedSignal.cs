namespace Tarvenor.WorldMap.Data;

/// The battlegrounds around throne-wars locations were recalculated.
public sealed class WmThroneWarsLocationRegionsChangedSignal : Signal;
