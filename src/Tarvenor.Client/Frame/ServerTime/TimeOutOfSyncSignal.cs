namespace Tarvenor.Frame.ServerTime;

/// The clock has lost the server's time.
public sealed class TimeOutOfSyncSignal : Signal;
