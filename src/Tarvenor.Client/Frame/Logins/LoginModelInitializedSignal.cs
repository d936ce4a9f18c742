namespace Tarvenor.Frame.Logins;

/// <summary>The session has all that it needs.</summary>
public sealed class LoginModelInitializedSignal : Signal;
