namespace Tarvenor.Model.Cities;

/// <summary>The obelisk can raise a shield.</summary>
public sealed class ObeliskChargedSignal : Signal;
