namespace Tarvenor.Model.Cities;

/// <summary>The visitor's ship has landed.</summary>
public sealed class VisitorShipArrivedSignal : Signal;
