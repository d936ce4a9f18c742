namespace Tarvenor.Frame.ServerTime;

/// <summary>The clock has lost the server's time.</summary>
public sealed class TimeOutOfSyncSignal : Signal;
