namespace Tarvenor.Frame.Logins;

/// <summary>The player's state has arrived and is spread over all models; comes again after each new arrival.</summary>
public sealed class LoginCompletedSignal : Signal;
