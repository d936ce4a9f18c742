namespace Tarvenor.Frame.Logins;

/// <summary>The game server let the player in.</summary>
public sealed class ResponseLoginCredentialsVerifiedSignal : Signal<LoginCredentialsData>;
