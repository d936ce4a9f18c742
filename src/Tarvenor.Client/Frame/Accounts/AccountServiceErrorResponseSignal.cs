namespace Tarvenor.Frame.Accounts;

/// Raised when the server has refused a name or a linked sign-in. The service shows no message box for these errors.
public sealed class AccountServiceErrorResponseSignal : Signal<Resp.GameError>;
