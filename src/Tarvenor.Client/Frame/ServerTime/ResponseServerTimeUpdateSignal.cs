namespace Tarvenor.Frame.ServerTime;

/// An answer told the server's time, in seconds since 1970.
public sealed class ResponseServerTimeUpdateSignal : Signal<long>;
