namespace Tarvenor.Model.Cities;

/// The shield over the city goes up or down.
public sealed class PlayerCityShieldChangedSignal : Signal<bool>;
