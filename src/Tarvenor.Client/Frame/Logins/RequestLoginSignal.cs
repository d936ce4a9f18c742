namespace Tarvenor.Frame.Logins;

/// Asks for a login to the game server.
public sealed class RequestLoginSignal : Signal<LoginData>;
