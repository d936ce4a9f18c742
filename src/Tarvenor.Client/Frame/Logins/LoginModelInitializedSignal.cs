namespace Tarvenor.Frame.Logins;

/// The session has all that it needs.
public sealed class LoginModelInitializedSignal : Signal;
