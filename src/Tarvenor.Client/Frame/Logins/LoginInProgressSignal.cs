namespace Tarvenor.Frame.Logins;

/// A login begins or ends.
public sealed class LoginInProgressSignal : Signal<bool>;
