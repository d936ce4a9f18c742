namespace Tarvenor.Frame.Application;

/// <summary>Tells whether everything is connected, after each change of a part.</summary>
public sealed class ConnectivityChangedSignal : Signal<bool>;
