namespace Tarvenor.Frame.Application;

/// The player wants to try the login again.
public sealed class RetrySignal : Signal;
