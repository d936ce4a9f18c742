namespace Tarvenor.Frame.Logins;

/// <summary>Something about the login has changed.</summary>
public sealed class LoginModelChangedSignal : Signal;
