namespace Tarvenor.Frame.Application;

/// Tells whether everything is connected, after each change of a part.
public sealed class ConnectivityChangedSignal : Signal<bool>;
