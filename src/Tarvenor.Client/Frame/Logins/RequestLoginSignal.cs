namespace Tarvenor.Frame.Logins;

/// <summary>Asks for a login to the game server.</summary>
public sealed class RequestLoginSignal : Signal<LoginData>;
