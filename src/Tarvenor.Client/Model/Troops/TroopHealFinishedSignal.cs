namespace Tarvenor.Model.Troops;

/// The running healing has ended.
public sealed class TroopHealFinishedSignal : Signal;
