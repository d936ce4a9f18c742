namespace Tarvenor.Frame.Logouts;

/// <summary>The server has heard of the logout.</summary>
public sealed class LogoutServiceResponseSignal : Signal;
