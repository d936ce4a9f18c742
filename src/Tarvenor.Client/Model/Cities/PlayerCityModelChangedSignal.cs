namespace Tarvenor.Model.Cities;

/// The player's city changed.
public sealed class PlayerCityModelChangedSignal : Signal;
