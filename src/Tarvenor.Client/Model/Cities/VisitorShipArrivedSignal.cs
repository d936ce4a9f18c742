namespace Tarvenor.Model.Cities;

/// The visitor's ship has landed.
public sealed class VisitorShipArrivedSignal : Signal;
