namespace Tarvenor.Model.Cities;

/// The visitor's ship changed.
public sealed class VisitorModelChangedSignal : Signal;
