namespace Tarvenor.Frame.StartupData;

/// Asks for the game definitions, as after each login.
public sealed class RequestStartupDataSignal : Signal;
