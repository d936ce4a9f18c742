namespace Tarvenor.Frame.Bootstrap;

/// <summary>All features are bound: the login can begin.</summary>
public sealed class BootstrapStartSignal : Signal;
