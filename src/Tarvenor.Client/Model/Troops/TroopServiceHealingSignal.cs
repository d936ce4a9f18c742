namespace Tarvenor.Model.Troops;

/// The server has accepted a healing of these troops.
public sealed class TroopServiceHealingSignal : Signal<List<Resp.Troop>>;
