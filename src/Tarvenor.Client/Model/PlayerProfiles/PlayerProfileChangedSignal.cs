namespace Tarvenor.Model.PlayerProfiles;

/// The profile of a player arrived.
public sealed class PlayerProfileChangedSignal : Signal;
