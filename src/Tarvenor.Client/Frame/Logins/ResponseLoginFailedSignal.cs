namespace Tarvenor.Frame.Logins;

/// The game server refused the login; why.
public sealed class ResponseLoginFailedSignal : Signal<string>;
