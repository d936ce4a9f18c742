namespace Tarvenor.Model.Players;

/// The player's own data changed.
public sealed class PlayerModelChangedSignal : Signal;
