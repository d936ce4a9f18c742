namespace Tarvenor.Frame.Logouts;

/// Ends the login and starts again from the first scene. For what needs a new start, such as another language, world or password, and for what the player has
/// been told of. After any other failure `SessionEnd` decides, because a logout does not help everywhere.
public sealed class LogoutPlayerSignal : Signal;
