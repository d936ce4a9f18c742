namespace Tarvenor.Frame.Logouts;

/// Ends the login and starts again from the first scene.
public sealed class LogoutPlayerSignal : Signal;
