namespace Tarvenor.Frame.Logins;

/// The player's state has arrived and is spread over all models; comes again after each new arrival.
public sealed class LoginCompletedSignal : Signal;
