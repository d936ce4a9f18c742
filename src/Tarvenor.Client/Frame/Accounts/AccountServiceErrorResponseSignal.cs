namespace Tarvenor.Frame.Accounts;

/// The server refused a name, or a link to another sign-in. No box tells of it.
public sealed class AccountServiceErrorResponseSignal : Signal<Resp.GameError>;
