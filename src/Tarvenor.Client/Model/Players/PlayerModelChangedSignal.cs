namespace Tarvenor.Model.Players;

/// <summary>The player's own data changed.</summary>
public sealed class PlayerModelChangedSignal : Signal;
