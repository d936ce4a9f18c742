namespace Tarvenor.Frame.Logins;

/// With what to log in to the game server.
public readonly record struct LoginData(string hostName, string userName, string password, bool isGuest);
