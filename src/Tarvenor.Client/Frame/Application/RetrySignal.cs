namespace Tarvenor.Frame.Application;

/// <summary>The player wants to try the login again.</summary>
public sealed class RetrySignal : Signal;
