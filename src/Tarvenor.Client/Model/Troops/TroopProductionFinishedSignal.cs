namespace Tarvenor.Model.Troops;

/// A training has ended; carries the kind of troop and how many were trained.
public sealed class TroopProductionFinishedSignal : Signal<UiTroopId, int>;
