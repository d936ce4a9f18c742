namespace Tarvenor.Model.Cities;

/// <summary>The shield of the city has one hour left.</summary>
public sealed class ObeliskShield1HourLeftSignal : Signal;
