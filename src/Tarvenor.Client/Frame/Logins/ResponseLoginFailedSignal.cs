namespace Tarvenor.Frame.Logins;

/// <summary>The game server refused the login; why.</summary>
public sealed class ResponseLoginFailedSignal : Signal<string>;
