namespace Tarvenor.Model.Troops;

/// <summary>A training has ended; carries the kind of troop and how many were trained.</summary>
public sealed class TroopProductionFinishedSignal : Signal<UiTroopId, int>;
