namespace Tarvenor.Frame.ServerTime;

/// <summary>An answer told the server's time, in seconds since 1970.</summary>
public sealed class ResponseServerTimeUpdateSignal : Signal<long>;
