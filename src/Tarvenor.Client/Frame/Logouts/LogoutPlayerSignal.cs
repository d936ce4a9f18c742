namespace Tarvenor.Frame.Logouts;

/// <summary>Ends the login and starts again from the first scene. For what needs a new start, such as another language, world or password, and for what the
/// player has been told of. After any other failure `SessionEnd` decides, because a logout does not help everywhere.</summary>
public sealed class LogoutPlayerSignal : Signal;
