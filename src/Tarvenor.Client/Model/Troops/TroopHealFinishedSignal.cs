namespace Tarvenor.Model.Troops;

/// <summary>The running healing has ended.</summary>
public sealed class TroopHealFinishedSignal : Signal;
