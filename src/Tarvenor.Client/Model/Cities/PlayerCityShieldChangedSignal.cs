namespace Tarvenor.Model.Cities;

/// <summary>The shield over the city goes up or down.</summary>
public sealed class PlayerCityShieldChangedSignal : Signal<bool>;
