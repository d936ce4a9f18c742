namespace Tarvenor.Model.Cities;

/// <summary>The player's city changed.</summary>
public sealed class PlayerCityModelChangedSignal : Signal;
