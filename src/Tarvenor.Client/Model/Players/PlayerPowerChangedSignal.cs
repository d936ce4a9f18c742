namespace Tarvenor.Model.Players;

/// <summary>The player's power changed.</summary>
public sealed class PlayerPowerChangedSignal : Signal;
