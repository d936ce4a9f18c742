namespace Tarvenor.Frame.Logouts;

/// The server has heard of the logout.
public sealed class LogoutServiceResponseSignal : Signal;
