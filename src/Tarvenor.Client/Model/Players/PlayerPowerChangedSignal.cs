namespace Tarvenor.Model.Players;

/// The player's power changed.
public sealed class PlayerPowerChangedSignal : Signal;
