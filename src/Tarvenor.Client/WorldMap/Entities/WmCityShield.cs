namespace Tarvenor.WorldMap.Entities;

/// The dome over a city that cannot be attacked.
public sealed class WmCityShield : WmTimedEffect;
