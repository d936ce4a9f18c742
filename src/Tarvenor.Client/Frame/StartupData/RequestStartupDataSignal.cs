namespace Tarvenor.Frame.StartupData;

/// <summary>Asks for the game definitions, as after each login.</summary>
public sealed class RequestStartupDataSignal : Signal;
