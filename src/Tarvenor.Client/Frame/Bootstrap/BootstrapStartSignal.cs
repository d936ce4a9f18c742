namespace Tarvenor.Frame.Bootstrap;

/// All features are bound: the login can begin.
public sealed class BootstrapStartSignal : Signal;
