namespace Tarvenor.Frame.Logins;

/// The game server let the player in.
public sealed class ResponseLoginCredentialsVerifiedSignal : Signal<LoginCredentialsData>;
