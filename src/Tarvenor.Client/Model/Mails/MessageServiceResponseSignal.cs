namespace Tarvenor.Model.Mails;

/// The content of a mail has arrived. It may be a mail of the system.
public sealed class MessageServiceResponseSignal : Signal<Resp.Message>;
