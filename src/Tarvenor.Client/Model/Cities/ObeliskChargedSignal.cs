namespace Tarvenor.Model.Cities;

/// The obelisk can raise a shield.
public sealed class ObeliskChargedSignal : Signal;
