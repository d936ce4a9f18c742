namespace Tarvenor.Frame.Logins;

/// <summary>What the game server gave for the session.</summary>
public readonly record struct LoginCredentialsData(string cookie, string apiVersion);
