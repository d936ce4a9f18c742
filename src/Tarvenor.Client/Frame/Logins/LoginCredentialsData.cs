namespace Tarvenor.Frame.Logins;

/// What the game server gave for the session.
public readonly record struct LoginCredentialsData(string cookie, string apiVersion);
