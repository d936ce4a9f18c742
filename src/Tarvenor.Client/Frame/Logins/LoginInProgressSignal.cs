namespace Tarvenor.Frame.Logins;

/// <summary>A login begins or ends.</summary>
public sealed class LoginInProgressSignal : Signal<bool>;
