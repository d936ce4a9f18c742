namespace Tarvenor.Frame.Logins;

/// Something about the login has changed.
public sealed class LoginModelChangedSignal : Signal;
