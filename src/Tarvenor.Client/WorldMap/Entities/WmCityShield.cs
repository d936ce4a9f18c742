namespace Tarvenor.WorldMap.Entities;

/// <summary>The dome over a city that cannot be attacked.</summary>
public sealed class WmCityShield : WmTimedEffect;
