namespace Tarvenor.Frame.Logins;

/// <summary>With what to log in to the game server.</summary>
public readonly record struct LoginData(string hostName, string userName, string password, bool isGuest);
