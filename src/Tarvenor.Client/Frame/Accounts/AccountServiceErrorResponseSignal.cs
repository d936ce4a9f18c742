namespace Tarvenor.Frame.Accounts;

/// <summary>Raised when the server has refused a name or a linked sign-in. The service shows no message box for these errors.</summary>
public sealed class AccountServiceErrorResponseSignal : Signal<Resp.GameError>;
