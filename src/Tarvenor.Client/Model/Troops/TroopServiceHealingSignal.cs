namespace Tarvenor.Model.Troops;

/// <summary>The server has accepted a healing of these troops.</summary>
public sealed class TroopServiceHealingSignal : Signal<List<Resp.Troop>>;
