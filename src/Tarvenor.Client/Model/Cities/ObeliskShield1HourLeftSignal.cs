namespace Tarvenor.Model.Cities;

/// The shield of the city has one hour left.
public sealed class ObeliskShield1HourLeftSignal : Signal;
